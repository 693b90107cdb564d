import type { ScrollViewInstance } from 'react-native';

/** Only the browser build needs this, since phones have no mouse. */
export const dragWithMouse = (_list: ScrollViewInstance) => () => {};
