/*
 * Shows the one screen that fits the status from `useSignup`. The steps don't know each other:
 * they get their data and callbacks from that hook, and the status it returns next decides what
 * replaces them. The whole sign-up therefore stays on a single route.
 */
import { ResponseHandler } from '@/components/response-handler';
import { NotOrderable } from './results/NotOrderable';
import { ComingSoon, Incomplete, NoAnswer } from './results/signupResults';
import { SignupSuccess } from './results/SignupSuccess';
import { Onboarding } from './slides/Onboarding';
import { AdditionalCardHolder } from './steps/AdditionalCardHolder';
import { Confirmation } from './steps/Confirmation';
import { MainCardHolder } from './steps/MainCardHolder';
import { useSignup } from './useSignup';

/** The sign-up for a Cashback Card, from the introduction to the order. */
export function Signup() {
  const signup = useSignup();
  // This comes before the response handler, so the screen shows even while the queries are loading
  // or after they have failed.
  if (signup.status === 'COMING_SOON') return <ComingSoon />;
  return (
    <ResponseHandler data={signup.queries} title="">
      <Step signup={signup} />
    </ResponseHandler>
  );
}

function Step({ signup }: { signup: ReturnType<typeof useSignup> }) {
  const { holders, people, monthsExemptFromCharges, deliveryAddress } = signup;
  switch (signup.status) {
    case 'SUCCESS':
      return <SignupSuccess />;
    case 'PROCESSING':
      return <SignupSuccess isProcessing />;
    case 'INELIGIBLE':
      return <NotOrderable />;
    case 'INCOMPLETE':
      return <Incomplete />;
    case 'ONBOARDING':
      return <Onboarding onFinish={signup.start} monthsExemptFromCharges={monthsExemptFromCharges} />;
    case 'MAIN_CARDHOLDER':
      return <MainCardHolder holders={holders} onContinue={signup.leaveMain} onGoBack={signup.startAgain} />;
    case 'ADDITIONAL_CARDHOLDER':
      return (
        <AdditionalCardHolder holders={holders} onContinue={signup.confirm} onGoBack={signup.returnToMain} />
      );
    case 'CONFIRMATION':
      // Without the people or the address there is nothing complete to confirm, so the customer
      // gets a retry. The check also narrows both types for the props below.
      if (!people || !deliveryAddress) return <NoAnswer onRetry={signup.retry} />;
      return (
        <Confirmation
          mainCardHolder={people.main}
          additionalCardHolder={people.additional}
          deliveryAddress={deliveryAddress}
          monthsExemptFromCharges={monthsExemptFromCharges}
          hasSubmissionError={signup.hasSubmissionError}
          isSubmitting={signup.isSubmitting}
          onGoBack={signup.leaveConfirmation}
          onSubmit={signup.order}
        />
      );
    // A status without a case of its own ends in a retry, not in an empty page.
    default:
      return <NoAnswer onRetry={signup.retry} />;
  }
}
