/*
 * Tells how the phone is locked and runs the system's unlock prompt. Both turn the library's
 * answers into the app's own few words: the enrolled level and supported types become a kind, a
 * failed prompt's error code becomes an outcome.
 */
import {
  authenticateAsync,
  AuthenticationType,
  getEnrolledLevelAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
  type LocalAuthenticationError,
} from 'expo-local-authentication';
import type { DeviceLock, PromptOutcome } from './types';

export type { DeviceLock, PromptOutcome };

export async function getDeviceLock(): Promise<DeviceLock> {
  const level = await getEnrolledLevelAsync();
  if (level === SecurityLevel.NONE) return {};
  if (level === SecurityLevel.SECRET) return { kind: 'pin' };
  // These are the types the hardware supports, so a phone with both sensors counts as
  // 'fingerprint'.
  const types = await supportedAuthenticationTypesAsync();
  return { kind: types.includes(AuthenticationType.FINGERPRINT) ? 'fingerprint' : 'face' };
}

const outcomes: Partial<Record<LocalAuthenticationError, PromptOutcome>> = {
  user_cancel: 'cancelled',
  app_cancel: 'cancelled',
  system_cancel: 'cancelled',
  user_fallback: 'cancelled',
  timeout: 'cancelled',
  authentication_failed: 'refused',
  lockout: 'refused',
};

/** Asks for the customer's face, finger or, where those fail, the phone's own code. */
export async function promptForDeviceLock(message = 'Unlock QV'): Promise<PromptOutcome> {
  try {
    const result = await authenticateAsync({ promptMessage: message });
    // An error without an entry in the table, such as not_enrolled, ends as 'broken'.
    return result.success ? 'accepted' : (outcomes[result.error] ?? 'broken');
  } catch {
    return 'broken';
  }
}
