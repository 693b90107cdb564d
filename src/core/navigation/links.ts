import { atom } from 'jotai/vanilla';
import { settings } from '@/core/settings';
import { store } from '@/core/state/store';
import { onLogout } from '@/core/session/onLogout';
import { isBiometricsRequiredAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { isE2EAction } from '@/core/navigation/isE2EAction';

export const LINKING_PREFIXES = [
  'larkspire://',
  'qv://',
  `applinks://${settings.linkHost}`,
  `https://${settings.linkHost}`,
];

/**
 * The one link on its way into the app. It opens as soon as a customer is logged in and the app is open; a newer one
 * takes its place.
 */
export const deepLinkAtom = atom('');

// What was sent to one customer isn't for the next.
onLogout(() => store.set(deepLinkAtom, ''));

/** Whether the flags of the logged-in customer have come, or have been given up. */
export const isFeatureFlagsReadyAtom = atom(false);

/** A link may open a page: somebody is logged in, their flags are there, and the app isn't locked. */
export const canOpenLinksAtom = atom(
  (get) => get(isLoggedInAtom) && get(isFeatureFlagsReadyAtom) && !get(isBiometricsRequiredAtom),
);

/** What stands behind the prefix, with a slash in front. The link of somebody else is a path that leads nowhere. */
export function pathOf(link: string) {
  const prefix = LINKING_PREFIXES.find((candidate) => link.toLowerCase().startsWith(candidate)) ?? '';
  return `/${link.slice(prefix.length).replace(/^\/+/, '')}`;
}

/** Opens a link into the app, at once or when it can open. */
export function tryOpenDeepLink(link: string) {
  if (!isE2EAction(link)) store.set(deepLinkAtom, link);
}
