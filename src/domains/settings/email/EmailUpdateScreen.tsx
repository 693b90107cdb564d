import { useNavigation } from '@/core/navigation';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useWhoAmICustomerQuery } from '../account/account.generated';
import { useIdentityVerification } from '../identity-check/useIdentityVerification';
import { SettingsRoutes } from '../routeNames';
import { EmailUpdateScreenForm } from './EmailUpdateScreenForm';
import { useRequestEmailChange } from './useRequestEmailChange';

export const ALERT_MESSAGE_FAILURE = 'Email update failed.';

export function EmailUpdateScreen() {
  const result = useWhoAmICustomerQuery({ fetchPolicy: 'cache-and-network' });
  const customer = result.data?.whoAmI.principal.customer;
  const { requestEmailChange, requestingEmailChange } = useRequestEmailChange();
  const verifyIdentity = useIdentityVerification();
  const { navigate } = useNavigation();
  const isOpen = useIsOpen();

  const update = async (email: string) => {
    if (!(await verifyIdentity()) || !isOpen.current) return;
    try {
      await requestEmailChange({ email });
    } catch (error) {
      if (isOpen.current) void InfoAlert(ALERT_MESSAGE_FAILURE, (error as Error).message);
      return;
    }
    if (isOpen.current) navigate(SettingsRoutes.EmailVerificationSent);
  };

  return (
    <NavigationContainer title="Update email">
      <ResponseHandler data={result} title="Loading your details">
        <EmailUpdateScreenForm
          currentEmail={customer?.accountEmail || null}
          emailPendingVerification={customer?.accountEmailPendingVerificationInfo?.pendingEmail || null}
          mutating={requestingEmailChange}
          onUpdateEmailPress={update}
        />
      </ResponseHandler>
    </NavigationContainer>
  );
}
