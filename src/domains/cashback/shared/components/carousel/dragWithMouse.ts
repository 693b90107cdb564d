import type { ScrollView } from 'react-native';

/** Phones have no mouse. */
export const dragWithMouse = (_list: ScrollView) => () => {};
