import { store } from '@/core/state/store';
import { authStateAtom } from '@/core/session/state/auth';

/** Who locks the app has the phone in hand and isn't asked to unlock it again at once. */
const lockApp = () =>
  store.set(authStateAtom, { isBiometricsRequired: true, isBiometricsManualTrigger: true });

export const useAppLock = () => lockApp;
