import { getDefaultStore } from 'jotai/vanilla';

/** The app's single atom store. Components reach it through hooks, everything else through `get` and `set`. */
export const store = getDefaultStore();
