/*
 * Tells the customer that a verification link was requested, and lets them open their inbox or
 * have the link sent again. A resend runs the same emailChange action under the same "customer"
 * subject as the first request, with the address that useEmails reports as waiting.
 */
import { openInbox } from '@/core/platform/links';
import { useAction } from '@/components/actions';
import { BubbleCard } from '@/components/bubble-kit';
import { InfoAlert } from '@/components/dialogs';
import { TextLink } from '@/components/display';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Button, Center, Text, VStack } from '@/design-system/second';
import { emailChange, useEmails } from './emailChange';

export const TEST = { SCREEN: 'EmailVerificationSentScreen', RESEND: 'EmailVerificationSentResendButton' };

export const ALERT_MESSAGE_SUCCESS = 'Verification email resent.';
export const ALERT_MESSAGE_FAILURE = 'Verification email resent failed.';

/**
 * openInbox can fail, and its rejection is turned into a message here, so the press handler needs
 * no error handling of its own.
 */
const readInbox = () =>
  void openInbox().catch(() => InfoAlert("Sorry, we couldn't open your email app. Please check your inbox."));

export function EmailVerificationSent() {
  // pendingEmail may come from the change just made and not from the account, so a resend works
  // even while the account lags behind.
  const { result, pendingEmail } = useEmails();
  const { run, isRunning } = useAction(emailChange, 'customer', {
    onDone: () => void InfoAlert(ALERT_MESSAGE_SUCCESS),
  });
  // Without a waiting address a press does nothing. Otherwise the address is passed both as the
  // new one and as the one that waited before, which makes emailChange.check return undefined: the
  // account looks the same whether or not this repeat was sent.
  const resend = () => {
    if (pendingEmail) run({ email: pendingEmail, pendingEmail, failure: ALERT_MESSAGE_FAILURE });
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

type Props = { onOpenInboxPress: () => void; onResendPress: () => void; resending: boolean };

const EmailVerificationSentForm = ({ onOpenInboxPress, onResendPress, resending }: Props) => (
  <VStack p="$4" gap="$4" testID="email-verification-sent-screen" data-test={TEST.SCREEN}>
    <Text bold textAlign="center">
      Verification request sent
    </Text>
    <BubbleCard mb="$0">
      <Text role="alert">Check your email to complete your request.</Text>
    </BubbleCard>
    <Button onPress={onOpenInboxPress}>Open inbox</Button>
    <Center>
      <TextLink data-test={TEST.RESEND} role="button" py={12} onPress={onResendPress}>
        {resending ? 'Resending...' : "Didn't receive it? Click here to resend"}
      </TextLink>
    </Center>
  </VStack>
);
