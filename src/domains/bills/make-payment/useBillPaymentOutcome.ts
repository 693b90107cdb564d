/*
 * Turns the end of a bill payment into tracking, navigation and a message. The hook returns a
 * handler, which useThreeDSecure registers as onEnd of the payment's action. Success leaves the
 * payment screens, and the other outcomes return to the form, where the customer can try again.
 */
import { getFirstGqlErrorReason, type Outcome } from '@/core/graphql/changes';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { InfoAlert } from '@/components/dialogs';
import { useTrackBillPaymentFailed, useTrackBillPaymentSucceeded } from '../analytics';
import { BillsRoutes } from '../routeNames';
import { rejectionText, type BillPayment } from './billPayment';

/** Says where each outcome of a bill payment leads, and what the customer reads there. */
export function useBillPaymentOutcome() {
  const { openTab, openTabAtStart, popTo, popToTop } = useNavigation();
  const trackFailed = useTrackBillPaymentFailed();
  const trackSucceeded = useTrackBillPaymentSucceeded();

  return (outcome: Outcome<BillPayment>) => {
    switch (outcome.status) {
      case 'done':
        trackSucceeded();
        popToTop();
        // Home is opened last, so that is the tab on which the customer ends up. Without the flag,
        // the customer stays where popToTop led.
        if (outcome.input.navigateToHomeOnSuccess) {
          openTabAtStart(TabRoutes.More);
          openTab(TabRoutes.Home);
        }
        return void InfoAlert(
          'Thank you for your successful payment, this amount has been credited to your QV account.',
        );
      case 'refused': {
        // The reason may be missing. Then the failure is tracked as plain 'Error', and the
        // customer reads a general message in place of a rejection text.
        const reason = getFirstGqlErrorReason(outcome.error);
        trackFailed({ reason: reason ? `${reason}: ${rejectionText(reason)}` : 'Error' });
        popTo(BillsRoutes.PaymentForm);
        return void (reason
          ? InfoAlert('Bill payment rejected', rejectionText(reason))
          : InfoAlert("Oops, something's gone wrong. Please try again later."));
      }
      // Customers read wherever they are that a payment isn't confirmed.
      case 'unconfirmed':
        trackFailed({ reason: 'Error' });
        return popTo(BillsRoutes.PaymentForm);
      // Nothing is tracked or shown here for this outcome.
      case 'unsent':
        return popTo(BillsRoutes.PaymentForm);
      default:
        // A status that is added to Outcome without a case here fails the type check on this line.
        return outcome satisfies never;
    }
  };
}
