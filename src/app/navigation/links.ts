import { atom } from 'jotai/vanilla';
import { settings } from '@/app/settings';
import { store } from '@/app/state/store';
import { isBiometricsRequiredAtom, isLoggedInAtom } from '@/auth/state/auth';
import { isE2EAction } from '@/auth/testActions/isE2EAction';

export const LINKING_PREFIXES = [
  'larkspire://',
  'qv://',
  `applinks://${settings.linkHost}`,
  `https://${settings.linkHost}`,
];

/** The one link that waits until the customer is logged in and the app is open. A newer one takes its place. */
export const deepLinkAtom = atom('');

/** Whether the flags of the logged-in customer have come, or have been given up. */
export const isFeatureFlagsReadyAtom = atom(false);

/** A link may open a page: somebody is logged in, their flags are there, and the app isn't locked. */
export const canOpenLinksAtom = atom(
  (get) => get(isLoggedInAtom) && get(isFeatureFlagsReadyAtom) && !get(isBiometricsRequiredAtom),
);

/** What stands behind the prefix, with one slash in front. A link of somebody else's has no path. */
export function pathOf(link: string) {
  const prefix = LINKING_PREFIXES.find((candidate) => link.toLowerCase().startsWith(candidate));
  return `/${prefix ? link.slice(prefix.length).replace(/^\/+/, '') : ''}`;
}

type Opener = (path: string) => void;
let openPath: Opener | undefined;

/** The shell, which knows the table of paths, opens them. */
export const setLinkOpener = (opener: Opener) => {
  openPath = opener;
};

/** Opens a link into the app, or keeps it until it can open. */
export async function tryOpenDeepLink(link: string) {
  if (isE2EAction(link)) return;
  if (store.get(canOpenLinksAtom) && openPath) openPath(pathOf(link));
  else store.set(deepLinkAtom, link);
}
