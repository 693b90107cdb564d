import { AppRegistry } from 'react-native';

type Run = (root: string, place: { rootTag: HTMLElement }) => { unmount: () => void };

/** Starts a root component in an element of the page. React Native's types only know the phones' root tags. */
export const runInPage = (root: string, element: HTMLElement) =>
  (AppRegistry.runApplication as unknown as Run)(root, { rootTag: element });
