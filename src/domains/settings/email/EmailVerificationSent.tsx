import { openInbox } from '@/core/platform/links';
import { InfoAlert } from '@/components/dialogs';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { EmailVerificationSentForm } from './EmailVerificationSentForm';
import { useEmails } from './useEmails';
import { useRequestEmailChange } from './useRequestEmailChange';

export const ALERT_MESSAGE_SUCCESS = 'Verification email resent.';
export const ALERT_MESSAGE_FAILURE = 'Verification email resent failed.';

const readInbox = () =>
  void openInbox().catch(() => InfoAlert("Sorry, we couldn't open your email app. Please check your inbox."));

export function EmailVerificationSent() {
  const { result, pendingEmail } = useEmails();
  const { run, isRunning } = useRequestEmailChange(
    ALERT_MESSAGE_FAILURE,
    () => void InfoAlert(ALERT_MESSAGE_SUCCESS),
  );
  const resend = () => {
    if (pendingEmail) run({ email: pendingEmail, pendingEmail });
  };

  return (
    <NavigationContainer title="Update email">
      <ResponseHandler data={result} title="Loading your details">
        <EmailVerificationSentForm
          onOpenInboxPress={readInbox}
          onResendPress={resend}
          resending={isRunning}
        />
      </ResponseHandler>
    </NavigationContainer>
  );
}
