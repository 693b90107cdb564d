import { customerStore } from '@/core/platform/storage/customerStore';
import { store } from '@/core/state/store';
import { atomWithPersistence } from '@/core/state/atomWithPersistence';
import { onLogout } from '@/core/session/onLogout';

/** `lastTimeAsked` is the day, YYYY-MM-DD, on which the customer last wanted to be reminded. */
export const defaultAppRatingState = { shouldBeAskedForRating: true, lastTimeAsked: '' };

export const appRatingAtom = atomWithPersistence('appRating', defaultAppRatingState, customerStore());

onLogout(() => store.set(appRatingAtom, defaultAppRatingState));
