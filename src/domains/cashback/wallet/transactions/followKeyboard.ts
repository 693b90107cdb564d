import type { ViewInstance } from 'react-native';

/** Phones show by themselves what has the focus. */
export const followKeyboard = (_panel: ViewInstance, _open: (isOpen: boolean) => void) => () => {};
