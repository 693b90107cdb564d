import { RootNavigation } from '@/core/navigation';
import { useBiometricsPrompt } from '@/auth/lock/devicePrompt';
import { SecureAccessRoutes } from '@/core/session/routeNames';
import { useSecureAccessState } from '@/core/session/state/preferences';
import { useAskScreen } from '@/components/hooks';

function usePasswordVerification() {
  const ask = useAskScreen('Verification-callback');
  return async () => {
    const isVerified = await ask((onVerified) =>
      RootNavigation.navigate(SecureAccessRoutes.PasswordVerification, { onVerified }),
    );
    // The question is answered, and its screen in the way.
    if (isVerified) RootNavigation.goBack();
    return isVerified;
  };
}

/**
 * Lets the customer prove that it is them before their contact details change: by the phone's own prompt, if they have
 * turned it on for the app, and otherwise by the account password. False means that they have given up.
 */
export function useIdentityVerification() {
  const [{ enabled }] = useSecureAccessState();
  const biometricsPrompt = useBiometricsPrompt();
  const verifyPassword = usePasswordVerification();

  return async function verifyIdentity(): Promise<boolean> {
    if (!enabled) return verifyPassword();
    let isBroken = false;
    const { success } = await biometricsPrompt({
      promptMessage: 'Confirm details change.',
      onError: () => {
        isBroken = true;
      },
    });
    // A prompt that can't run would keep the customer from their own details for good.
    return isBroken ? verifyPassword() : success;
  };
}

export default useIdentityVerification;
