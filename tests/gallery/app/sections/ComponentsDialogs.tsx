/*
 * Opens the app's alerts, its permission request and its action sheet from buttons. What the
 * question or the permission request returns is kept in `answer` and shown in the first sample's
 * title; the sheet is governed by `isOpen`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button, TextInput, Typography } from '@/design-system/first';
import { ActionSheet } from '@/components/action-sheet';
import { ConfirmAlert, InfoAlert } from '@/components/dialogs';
import { requestPushNotificationsPermission } from '@/components/permissions';
import { Sample } from '../Sample';

export function ComponentsDialogs() {
  // The sheet is open from the first render if the address has `open`, with or without a value, as
  // in `?section=ComponentsDialogs&open`. Later renders ignore this initial value.
  const [isOpen, setIsOpen] = useState(new URLSearchParams(location.search).has('open'));
  const [answer, setAnswer] = useState('');
  const close = () => setIsOpen(false);
  // The promise tells the two answers apart: fulfilled gives Logout, rejected gives Cancel.
  // Passing both handlers to `then` also keeps a rejected question from going unhandled.
  const ask = () =>
    ConfirmAlert('Are you sure?', 'Please confirm you want to leave the app.', 'Logout').then(
      () => setAnswer('Logout'),
      () => setAnswer('Cancel'),
    );
  const askForNotifications = async () => {
    const { status } = await requestPushNotificationsPermission(['alert', 'sound']);
    setAnswer(status);
  };
  // An empty `answer` makes the `&&` yield an empty string, so the title has no brackets until
  // there is something to put in them.
  return (
    <>
      <Sample title={`Dialogs and permissions ${answer && `(the answer: ${answer})`}`}>
        <View style={{ gap: 12 }}>
          <Button onPress={ask}>Ask a question</Button>
          <Button onPress={() => InfoAlert('Your email has been sent.')}>Tell something</Button>
          <Button onPress={askForNotifications}>Ask for notifications</Button>
        </View>
      </Sample>
      <Sample title="Action sheet">
        <Button onPress={() => setIsOpen(true)}>Add a card</Button>
        <ActionSheet label="Sample" visible={isOpen} onDismiss={close}>
          <View style={{ padding: 24, gap: 16 }}>
            <Typography variant="h4" textAlign="center">
              Add a card
            </Typography>
            <Typography>Your card pays for your top-ups. You can remove it at any time.</Typography>
            <TextInput label="Name on the card" />
            <Button onPress={close}>Continue</Button>
          </View>
        </ActionSheet>
      </Sample>
    </>
  );
}
