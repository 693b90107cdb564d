import { RootNavigation } from '@/core/navigation';
import { useBiometricsPrompt } from '@/auth/lock/devicePrompt';
import { SecureAccessRoutes } from '@/core/session/routeNames';
import { useSecureAccessState } from '@/core/session/state/preferences';
import { useAskScreen, useIsOpen } from '@/components/hooks';

function usePasswordVerification() {
  const ask = useAskScreen('Verification-callback');
  return () =>
    ask((onVerified) => RootNavigation.openOnTop(SecureAccessRoutes.PasswordVerification, { onVerified }));
}

/**
 * Verifies the customer before a change of their contact details: by the phone's unlock prompt if the app lock is on,
 * and otherwise by the account password. Resolves to false if the customer gives up or leaves the screen.
 */
export function useIdentityVerification() {
  const [{ enabled }] = useSecureAccessState();
  const biometricsPrompt = useBiometricsPrompt();
  const verifyPassword = usePasswordVerification();
  const isOpen = useIsOpen();

  const verify = async () => {
    if (!enabled) return verifyPassword();
    let isBroken = false;
    const { success } = await biometricsPrompt({
      promptMessage: 'Confirm details change.',
      onError: () => {
        isBroken = true;
      },
    });
    // Otherwise a broken prompt would block every change of the contact details.
    return isBroken ? verifyPassword() : success;
  };
  return async function verifyIdentity(): Promise<boolean> {
    return (await verify()) && isOpen.current;
  };
}

export default useIdentityVerification;
