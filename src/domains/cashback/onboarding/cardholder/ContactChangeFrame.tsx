/*
 * Puts a fixed series of checks in front of a contact form and replaces the form with a message
 * once the change has failed or succeeded. The state belongs to `useContactChange`; this code
 * picks what to show from it, and the first case that applies wins. The password prompt and the
 * buttons write back through `unlock`, `leave` and `setStep`, which leads to the next choice.
 */
import type { ReactNode } from 'react';
import { PasswordVerification } from '@/auth/password/PasswordVerification';
import { MessageScreen } from '@/components/message-screen';
import { ResponseHandler } from '@/components/response-handler';
import { Button } from '@/design-system/first';
import { ErrorIllustration, ThankYouIllustration } from '@/design-system/illustrations';
import { Missing } from '../../wallet';
import { MainCardHolderNotice } from './MainCardHolderNotice';
import type { ContactChange } from './useContactChange';

export const FailureTest = { screen: 'failure-screen', retry: 'failure-retry' };
export const SuccessTest = { screen: 'success-screen', finish: 'success-finish' };

type Props = {
  change: ContactChange;
  /** Names the changed detail in the texts. */
  what: 'email address' | 'mobile number';
  /** The form. It is shown after the password. */
  children: ReactNode;
};

/** Asks for the password before a cardholder's details are changed, and shows the result. */
export function ContactChangeFrame({ change, what, children }: Props) {
  const { enabled, response, card, step, isFocused, isLocked, unlock, leave, setStep } = change;
  // Stands before the `ResponseHandler`, so that not even its loading title appears.
  if (!enabled) return null;

  // Runs on each render, even while the response is loading, so it has to cope with a missing
  // `card`.
  const showStep = () => {
    if (!card) return <Missing what="card" />;
    // Comes before the password check, so that main cardholders aren't asked for a password in
    // vain.
    if (card.isMainCardHolder) return <MainCardHolderNotice what={what} />;
    if (isLocked) {
      // `PasswordVerification` opens the phone's unlock prompt, which would appear in front of other screens.
      if (!isFocused) return null;
      return (
        <PasswordVerification
          message={`Before you can update your ${what} we need you to confirm your account password.`}
          onSuccess={unlock}
          onCancel={leave}
          onFailed={leave}
        />
      );
    }
    // Retry changes only the step, so the form returns without another password as long as
    // `isLocked` stays false.
    if (step === 'failure') {
      return (
        <MessageScreen
          testID={FailureTest.screen}
          picture={ErrorIllustration}
          title="Something went wrong"
          text="Sorry, we're having some technical issues. Please try again."
        >
          <Button testID={FailureTest.retry} onPress={() => setStep('ready')}>
            Retry
          </Button>
        </MessageScreen>
      );
    }
    if (step === 'success') {
      return (
        <MessageScreen
          testID={SuccessTest.screen}
          picture={ThankYouIllustration}
          title="Thank you"
          text={`Your ${what} has been updated.`}
        >
          <Button testID={SuccessTest.finish} onPress={leave}>
            Finish
          </Button>
        </MessageScreen>
      );
    }
    return children;
  };

  return (
    <ResponseHandler data={response} title="Loading your card...">
      {showStep()}
    </ResponseHandler>
  );
}
