import { RootNavigation, useAskScreen } from '@/core/navigation';
import { biometricsPrompt } from '@/auth/lock/devicePrompt';
import { SecureAccessRoutes } from '@/core/session/routeNames';
import { useSecureAccessState } from '@/core/session/state/appPreferences';
import { useIsOpen } from '@/components/hooks';

/**
 * Verifies the customer before a change of their contact details: by the phone's unlock prompt if the app lock is on,
 * and otherwise by the account password. Resolves to false if the customer gives up or leaves the screen.
 */
export function useIdentityVerification() {
  const [{ enabled }] = useSecureAccessState();
  const ask = useAskScreen('Verification-callback');
  const isOpen = useIsOpen();

  return async function verifyIdentity(): Promise<boolean> {
    // A broken prompt would block every change of the contact details.
    const outcome = enabled ? await biometricsPrompt('Confirm details change.') : 'broken';
    const isVerified =
      outcome === 'broken'
        ? await ask((onVerified) =>
            RootNavigation.openOnTop(SecureAccessRoutes.PasswordVerification, { onVerified }),
          )
        : outcome === 'accepted';
    return isVerified && isOpen.current;
  };
}
