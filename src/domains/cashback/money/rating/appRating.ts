import { customerStore } from '@/app/platform/storage/customerStore';
import { store } from '@/app/state/store';
import { atomWithPersistence } from '@/app/state/atomWithPersistence';
import { onLogout } from '@/auth/session/onLogout';

/** `lastTimeAsked` is the day, YYYY-MM-DD, on which the customer last wanted to be reminded. */
export const defaultAppRatingState = { shouldBeAskedForRating: true, lastTimeAsked: '' };

export const appRatingAtom = atomWithPersistence('appRating', defaultAppRatingState, customerStore());

onLogout(() => store.set(appRatingAtom, defaultAppRatingState));
