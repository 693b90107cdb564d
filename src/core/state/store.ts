import { getDefaultStore } from 'jotai/vanilla';

/** The app's only atom store. Components use it through hooks, other code through `get` and `set`. */
export const store = getDefaultStore();
