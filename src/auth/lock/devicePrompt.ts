import { promptForDeviceLock } from '@/core/platform/biometrics';
import { store } from '@/core/state/store';
import { getSession } from '@/core/session/onLogout';
import {
  isBiometricsPromptActiveAtom,
  isBiometricsRequiredAtom,
  isLoggedInAtom,
} from '@/core/session/state/auth';
import { secureAccessAtom } from '@/core/session/state/preferences';

type Options = {
  promptMessage?: string;
  /** The payment that the customer approves or declines. The prompt names it, and accepts no weak biometrics. */
  payment?: string;
  onSuccess?: () => void;
  onCancel?: () => void;
  /** The phone didn't recognise the customer. */
  onFailed?: () => void;
  /** The prompt couldn't be used. */
  onError?: () => void;
};

/** The lock's delay ran out while a prompt was open. */
let isLockDue = false;

/** Opens the phone's unlock prompt: face, finger or code. Nothing happens if the customer answers after a log-out. */
export async function biometricsPrompt(options: Options = {}): Promise<{ success: boolean }> {
  if (store.get(isBiometricsPromptActiveAtom)) return { success: false };
  const session = getSession();
  store.set(isBiometricsPromptActiveAtom, true);
  const outcome = await promptForDeviceLock(options.promptMessage, options.payment);
  const wasLockDue = isLockDue;
  isLockDue = false;
  if (session !== getSession()) return { success: false };

  store.set(isBiometricsPromptActiveAtom, false);
  const success = outcome === 'accepted';
  if (wasLockDue && !success) store.set(isBiometricsRequiredAtom, true);
  if (success) options.onSuccess?.();
  if (outcome === 'cancelled') options.onCancel?.();
  if (outcome === 'refused') options.onFailed?.();
  if (outcome === 'broken') options.onError?.();
  return { success };
}

export const useBiometricsPrompt = () => biometricsPrompt;

/**
 * Locks the app after a long absence. If a prompt is open, it may itself have put the app in the background, so its
 * outcome decides.
 */
export function lockAfterAbsence() {
  if (!store.get(isLoggedInAtom) || !store.get(secureAccessAtom).enabled) return;
  if (store.get(isBiometricsPromptActiveAtom)) isLockDue = true;
  else store.set(isBiometricsRequiredAtom, true);
}
