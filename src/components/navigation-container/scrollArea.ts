import { createContext } from 'react';

/** The visible part of the scroll view around a component. */
type ScrollArea = {
  /** Calls back whenever something in it may have come into view or left it. Returns the way out. */
  watch: (watcher: () => void) => () => void;
  /** Gives its upper and lower edge in the window. */
  measure: (report: (top: number, bottom: number) => void) => void;
};

/** Where nothing scrolls, everything can be seen. */
const everything: ScrollArea = {
  watch: () => () => {},
  measure: (report) => report(-Infinity, Infinity),
};

export const ScrollAreaContext = createContext(everything);
