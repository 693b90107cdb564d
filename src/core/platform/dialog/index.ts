import { Alert } from 'react-native';
import { noteDialogPress } from '@/core/strayPress';
import type { ShowDialog } from './types';

export type { Dialog, DialogButton } from './types';

export const showDialog: ShowDialog = ({ title, message, buttons = [{ label: 'OK' }], signal }) =>
  new Promise((resolve) => {
    Alert.alert(
      title,
      message,
      buttons.map(({ label, role }, place) => ({
        text: label,
        style: role,
        onPress: () => {
          noteDialogPress();
          resolve(signal?.aborted ? -1 : place);
        },
      })),
      { cancelable: false },
    );
  });
