import type { ScrollViewInstance } from 'react-native';

/** Phones have no mouse. */
export const dragWithMouse = (_list: ScrollViewInstance) => () => {};
