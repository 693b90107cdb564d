import { type PromptOutcome, promptForDeviceLock } from '@/core/platform/biometrics';
import { store } from '@/core/state/store';
import { getSession } from '@/core/session/onLogout';
import {
  authStateAtom,
  isBiometricsPromptActiveAtom,
  isBiometricsRequiredAtom,
  isLoggedInAtom,
} from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/appPreferences';

/** The lock's delay ran out while a prompt was open. */
let isLockDue = false;

/**
 * Opens the phone's unlock prompt: face, finger or code. For a payment that the customer approves or declines, the
 * prompt names it, and accepts no weak biometrics. Resolves to undefined if a prompt is open already, or if the customer
 * answers after a log-out.
 */
export async function biometricsPrompt(
  message?: string,
  payment?: string,
): Promise<PromptOutcome | undefined> {
  if (store.get(isBiometricsPromptActiveAtom)) return undefined;
  const session = getSession();
  store.set(isBiometricsPromptActiveAtom, true);
  const outcome = await promptForDeviceLock(message, payment);
  const wasLockDue = isLockDue;
  isLockDue = false;
  if (session !== getSession()) return undefined;

  store.set(isBiometricsPromptActiveAtom, false);
  if (wasLockDue && outcome !== 'accepted') store.set(isBiometricsRequiredAtom, true);
  return outcome;
}

/**
 * Locks the app after a long absence. If a prompt is open, it may itself have put the app in the background, so its
 * outcome decides.
 */
export function lockAfterAbsence() {
  if (!store.get(isLoggedInAtom) || !store.get(secureAccessAtom).enabled) return;
  if (store.get(isBiometricsPromptActiveAtom)) isLockDue = true;
  else store.set(isBiometricsRequiredAtom, true);
}

/** Locks the app without opening the unlock prompt at once: the customer still has the phone in hand. */
export const lockApp = () =>
  store.set(authStateAtom, { isBiometricsRequired: true, isBiometricsManualTrigger: true });
