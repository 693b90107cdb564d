/*
 * Shows the text field in several states: masked, with an error, with a success text, disabled,
 * with a loader at its right end, and multi-line. The first two fields are controlled, so what is
 * typed goes through onChangeText into state and comes back as value. The others pass at most a
 * defaultValue, and nothing here follows what is typed in them.
 */
import { useState } from 'react';
import { Loader, TextInput } from '@/design-system/first';
import { Sample } from '../Sample';

export function FirstInputs() {
  const [email, setEmail] = useState('');
  // The start value gives the masked field characters to hide from the first render, whereas the
  // empty email leaves its placeholder in view.
  const [password, setPassword] = useState('correct horse');
  return (
    <Sample title="TextInput">
      <TextInput
        label="Email address"
        placeholder="name@example.com"
        hint="We send your bills here."
        value={email}
        onChangeText={setEmail}
        gutterBottom={3}
      />
      <TextInput
        label="Password"
        secureTextEntry
        outlined
        value={password}
        onChangeText={setPassword}
        gutterBottom={3}
      />
      <TextInput
        label="Meter reading"
        defaultValue="0482"
        error="This is lower than your last reading."
        gutterBottom={3}
      />
      <TextInput label="Postcode" defaultValue="SW1A 1AA" success="We found your address." gutterBottom={3} />
      <TextInput label="Account number" defaultValue="8004 1123" disabled gutterBottom={3} />
      <TextInput label="Search" defaultValue="Direct Debit" right={<Loader size={16} />} gutterBottom={3} />
      <TextInput
        label="Tell us more"
        placeholder="What happened?"
        multiline
        numberOfLines={4}
        inputStyle={{ minHeight: 96 }}
      />
    </Sample>
  );
}
