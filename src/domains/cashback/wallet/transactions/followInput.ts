import type { ViewInstance } from 'react-native';

/** Only the browser build needs this, since phones show the focused element by themselves. */
export const followInput = (_panel: ViewInstance, _open: (isOpen: boolean) => void) => () => {};
