import { Callbacks, RootNavigation, useAskScreen } from '@/core/navigation';
import type { OTPRequestParams } from '@/core/session/otpRequestParams';
import { SecureAccessRoutes } from '@/core/session/routeNames';

type Look = Pick<OTPRequestParams, 'image' | 'title' | 'subheading' | 'text' | 'journey'>;

/** Verifies the customer by a one-time code to their mobile. Resolves to false if they give up. */
export function useOTPVerification() {
  const ask = useAskScreen('OTPVerification-callback');
  return (look: Look) =>
    ask((onVerified) =>
      RootNavigation.openOnTop(SecureAccessRoutes.OTPRequest, {
        ...look,
        onMobileUpdateSuccess: onVerified,
        onClose: Callbacks.store('OTPClosed-callback', RootNavigation.goBack),
      }),
    );
}
