import { openInbox } from '@/core/platform/links';
import { InfoAlert } from '@/components/dialogs';
import { useIsOpen } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { useWhoAmICustomerQuery } from '../account/account.generated';
import { EmailVerificationSentForm } from './EmailVerificationSentForm';
import { useRequestEmailChange } from './useRequestEmailChange';

export const ALERT_MESSAGE_SUCCESS = 'Verification email resent.';
export const ALERT_MESSAGE_FAILURE = 'Verification email resent failed.';

const readInbox = () =>
  void openInbox().catch(() => InfoAlert("Sorry, we couldn't open your email app. Please check your inbox."));

export function EmailVerificationSent() {
  const result = useWhoAmICustomerQuery({ fetchPolicy: 'cache-and-network' });
  const pendingEmail =
    result.data?.whoAmI.principal.customer?.accountEmailPendingVerificationInfo?.pendingEmail;
  const { requestEmailChange, requestingEmailChange } = useRequestEmailChange();
  const isOpen = useIsOpen();

  const resend = async () => {
    if (!pendingEmail || requestingEmailChange) return;
    try {
      await requestEmailChange({ email: pendingEmail });
      if (isOpen.current) void InfoAlert(ALERT_MESSAGE_SUCCESS);
    } catch (error) {
      if (isOpen.current) void InfoAlert(ALERT_MESSAGE_FAILURE, (error as Error).message);
    }
  };

  return (
    <NavigationContainer title="Update email">
      <ResponseHandler data={result} title="Loading your details">
        <EmailVerificationSentForm
          onOpenInboxPress={readInbox}
          onResendPress={resend}
          resending={requestingEmailChange}
        />
      </ResponseHandler>
    </NavigationContainer>
  );
}
