import { Platform } from 'react-native';
import Keyboard from 'react-native-keyboard-manager';

/** iOS leaves fields under the keyboard and the keyboard open. Android sees to both by itself. */
export function configureKeyboard() {
  if (Platform.OS !== 'ios') return;
  Keyboard.setEnable(true);
  Keyboard.setEnableAutoToolbar(false);
  Keyboard.setResignOnTouchOutside(true);
}
