import { atom } from 'jotai/vanilla';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import { isBiometricsRequiredAtom, isLoggedInAtom } from '@/core/session/state/auth';

export const LINKING_PREFIXES = [
  'larkspire://',
  'qv://',
  `applinks://${buildSettings.linkHost}`,
  `https://${buildSettings.linkHost}`,
];

/**
 * The link that waits to be opened, until a customer is logged in and the app is unlocked. A newer link replaces it.
 */
export const deepLinkAtom = atom('');

// One customer's links aren't for the next.
onLogout(() => store.set(deepLinkAtom, ''));

/** Whether the logged-in customer's flags have loaded, or failed to. */
export const isFeatureFlagsReadyAtom = atom(false);

/** Whether links can open: a customer is logged in, the flags are there, and the app isn't locked. */
export const canOpenLinksAtom = atom(
  (get) => get(isLoggedInAtom) && get(isFeatureFlagsReadyAtom) && !get(isBiometricsRequiredAtom),
);

/** The path of a link, with a slash in front. For another site's link it leads to "not found". */
export function pathOf(link: string) {
  const prefix = LINKING_PREFIXES.find((candidate) => link.toLowerCase().startsWith(candidate)) ?? '';
  return `/${link.slice(prefix.length).replace(/^\/+/, '')}`;
}

/** Whether a link sets the state of a test build. No build opens such a link as a page. */
export const isE2EAction = (link?: string | null) =>
  (link ?? '')
    .trim()
    .replace(/^.*:\/\//s, '')
    .startsWith('e2eActions');

/** Opens a link into the app, as soon as links can open. */
export function tryOpenDeepLink(link: string) {
  if (!isE2EAction(link)) store.set(deepLinkAtom, link);
}
