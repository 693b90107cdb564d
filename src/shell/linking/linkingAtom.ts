import type { LinkingOptions } from '@react-navigation/native';
import { atom } from 'jotai';

type Linking = LinkingOptions<Record<string, object | undefined>>;

/** Doesn't change the browser's address, since that may be the link that waits for the login. */
const withoutPaths: Linking = {
  prefixes: [],
  getStateFromPath: () => undefined,
  getPathFromState: () => location.pathname + location.search,
};

/** The linking configuration. The table of paths is set with the logged-in app, which is the first to need it. */
export const linkingAtom = atom(withoutPaths);
