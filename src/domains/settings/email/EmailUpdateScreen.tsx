import { useNavigation } from '@/core/navigation';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useIdentityVerification } from '../identity-check/useIdentityVerification';
import { SettingsRoutes } from '../routeNames';
import { EmailUpdateScreenForm } from './EmailUpdateScreenForm';
import { useEmails } from './useEmails';
import { useRequestEmailChange } from './useRequestEmailChange';

export const ALERT_MESSAGE_FAILURE = 'Email update failed.';

export function EmailUpdateScreen() {
  const { result, email: currentEmail, pendingEmail } = useEmails();
  const { navigate } = useNavigation();
  const { requestEmailChange, requestingEmailChange, unsavedEmail } = useRequestEmailChange(
    ALERT_MESSAGE_FAILURE,
    (_address, _change, isEarlier) => isEarlier || navigate(SettingsRoutes.EmailVerificationSent),
  );
  const verifyIdentity = useIdentityVerification();

  const update = async (email: string) => {
    if (await verifyIdentity()) requestEmailChange({ email, pendingEmail });
  };

  return (
    <NavigationContainer title="Update email">
      <ResponseHandler data={result} title="Loading your details">
        <EmailUpdateScreenForm
          currentEmail={currentEmail || null}
          emailPendingVerification={pendingEmail || null}
          unsavedEmail={unsavedEmail}
          mutating={requestingEmailChange}
          onUpdateEmailPress={update}
        />
      </ResponseHandler>
    </NavigationContainer>
  );
}
