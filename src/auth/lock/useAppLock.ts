import { store } from '@/core/state/store';
import { authStateAtom } from '@/core/session/state/auth';

/** Locks the app without opening the unlock prompt at once: the customer still has the phone in hand. */
export const lockApp = () =>
  store.set(authStateAtom, { isBiometricsRequired: true, isBiometricsManualTrigger: true });
