import type { View } from 'react-native';

/** Phones show by themselves what has the focus. */
export const followKeyboard = (_panel: View, _open: (isOpen: boolean) => void) => () => {};
