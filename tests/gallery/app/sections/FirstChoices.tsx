/*
 * Shows the controls for choosing: checkboxes, radio buttons, switches, a toggle group and pills.
 * Each control is told its state through props, and four pieces of state here answer the presses.
 * Several controls share one piece, so a press on one can move others too.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  Checkbox,
  Pill,
  RadioButton,
  Switch,
  TextLink,
  ToggleButton,
  ToggleButtonGroup,
  Typography,
} from '@/design-system/first';
import { Sample } from '../Sample';

export function FirstChoices() {
  // Shared by three checkboxes and two switches. The second checkbox and the second switch show
  // the opposite, so both looks are on the page at any time, and a press on one of the five flips
  // them all.
  const [agreed, setAgreed] = useState(true);
  // Holds the label itself, so it must be spelt exactly like an entry in the lists below. Both
  // sets of radio buttons compare with it, and a choice in one shows in the other.
  const [plan, setPlan] = useState('Monthly');
  // 0 is a real choice here, the button `All`, so it must not be treated as no choice.
  const [range, setRange] = useState(3);
  const [fuel, setFuel] = useState('Electricity');
  // Ignores any argument and flips the current value, so it suits both `onPress` and `onToggle`.
  // The first switch passes `setAgreed` directly instead, which stores the value that the switch
  // hands over.
  const toggleAgreed = () => setAgreed(!agreed);
  // The disabled controls have fixed states and no handlers. The two lists of radio buttons may
  // use the same keys, because keys need to be unique only within their own array.
  return (
    <>
      <Sample title="Checkbox">
        <Checkbox checked={agreed} onPress={toggleAgreed} label="Send me an email when a bill is ready" />
        <Checkbox
          checked={!agreed}
          onPress={toggleAgreed}
          align="flex-start"
          label={
            <Typography>
              I have read the <TextLink>terms of the cashback card</TextLink> and agree to them on behalf of
              everybody who uses it.
            </Typography>
          }
        />
        <Checkbox checked disabled label="Keep my account safe" gutterBottom />
        <Checkbox checked={agreed} onPress={toggleAgreed} mode="button" label="I live at this address" />
      </Sample>
      <Sample title="RadioButton">
        <View style={{ gap: 8 }}>
          {['Monthly', 'Every three months'].map((label) => (
            <RadioButton key={label} checked={plan === label} onPress={() => setPlan(label)} label={label} />
          ))}
          <RadioButton checked={false} disabled label="Once a year" />
          {['Monthly', 'Every three months'].map((label) => (
            <RadioButton
              key={label}
              checked={plan === label}
              onPress={() => setPlan(label)}
              label={label}
              mode="button"
              reverse
            />
          ))}
        </View>
      </Sample>
      <Sample title="Switch">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
          <Switch isChecked={agreed} onToggle={setAgreed} aria-label="Reminders" />
          <Switch isChecked={!agreed} onToggle={toggleAgreed} aria-label="News" />
          <Switch isChecked disabled aria-label="Alerts" />
        </View>
      </Sample>
      <Sample title="ToggleButtonGroup">
        <ToggleButtonGroup value={range} onChange={setRange}>
          <ToggleButton value={3}>3M</ToggleButton>
          <ToggleButton value={6}>6M</ToggleButton>
          <ToggleButton value={0}>All</ToggleButton>
        </ToggleButtonGroup>
      </Sample>
      <Sample title="Pill">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {['Electricity', 'Gas', 'Solar'].map((label) => (
            <Pill key={label} label={label} active={fuel === label} onPress={() => setFuel(label)} />
          ))}
        </View>
      </Sample>
    </>
  );
}
