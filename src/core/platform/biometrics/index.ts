import {
  authenticateAsync,
  AuthenticationType,
  cancelAuthenticate,
  getEnrolledLevelAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
  type LocalAuthenticationError,
} from 'expo-local-authentication';
import { Platform } from 'react-native';
import { startBackgroundTimer } from '../background-timer';
import type { DeviceLock, PromptOutcome } from './types';

export type { DeviceLock, PromptOutcome };

export async function getDeviceLock(): Promise<DeviceLock> {
  const level = await getEnrolledLevelAsync();
  if (level === SecurityLevel.NONE) return {};
  if (level === SecurityLevel.SECRET) return { kind: 'pin' };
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

/**
 * If the customer leaves the app just before the prompt opens, Android drops the prompt without an answer. This
 * cancels such a prompt after the return.
 */
function endDroppedPrompt() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopWatching = startBackgroundTimer(0, () => {
    timer = setTimeout(cancelAuthenticate, 1000);
  });
  return () => {
    stopWatching();
    clearTimeout(timer);
  };
}

/** Android 9 and 10 can't offer the phone's code together with strong biometrics alone. */
const canDemandStrength = () => Platform.Version !== 28 && Platform.Version !== 29;

/**
 * Opens the phone's unlock prompt: face, finger or, if those fail, the phone's code. On Android it names the payment
 * that is to be approved, since another app's window may cover this app, but not the prompt.
 */
export async function promptForDeviceLock(message = 'Unlock QV', payment?: string): Promise<PromptOutcome> {
  const stopWatching = Platform.OS === 'android' ? endDroppedPrompt() : undefined;
  try {
    const result = await authenticateAsync({
      promptMessage: message,
      ...(payment && {
        promptDescription: payment,
        // Weak biometrics, such as a camera without depth, may accept a photo of the customer.
        biometricsSecurityLevel: canDemandStrength() ? 'strong' : 'weak',
      }),
    });
    return result.success ? 'accepted' : (outcomes[result.error] ?? 'broken');
  } catch {
    return 'broken';
  } finally {
    stopWatching?.();
  }
}
