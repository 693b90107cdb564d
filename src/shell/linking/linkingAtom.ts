import type { LinkingOptions } from '@react-navigation/native';
import { atom } from 'jotai';

type Linking = LinkingOptions<Record<string, object | undefined>>;

/** Leaves the browser's address as it is, since it may be the link that waits for the login. */
const withoutPaths: Linking = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => (typeof location === 'undefined' ? '/' : location.pathname + location.search),
};

/** The table of paths. It comes with the logged-in app, which is the first to need it. */
export const linkingAtom = atom(withoutPaths);
