import { createContext } from 'react';

/** The visible part of the scroll view around a component. */
type ScrollArea = {
  /** Calls the watcher whenever a view may have scrolled into or out of sight. Returns a function that stops it. */
  watch: (watcher: () => void) => () => void;
  /** Reports the area's upper and lower edge in the window. */
  measure: (report: (top: number, bottom: number) => void) => void;
};

/** Outside a scroll view, every view counts as visible. */
const everything: ScrollArea = {
  watch: () => () => {},
  measure: (report) => report(-Infinity, Infinity),
};

export const ScrollAreaContext = createContext(everything);
