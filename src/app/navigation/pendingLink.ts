import { atom } from 'jotai/vanilla';

/** The one link that waits until the customer is logged in and the app is open. A newer one takes its place. */
export const deepLinkAtom = atom('');
