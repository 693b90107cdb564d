import { Unclear } from '@/core/graphql/isRefused';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { useAction } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { isLeft } from '@/components/payments';
import { useTrackBillPaymentFailed, useTrackBillPaymentSucceeded } from '../analytics';
import { BillsRoutes } from '../routeNames';
import { billPayment, RejectedPayment } from './billPayment';

/** Tells the outcome of a payment and closes the steps after its form. Returns whether a payment is under way. */
export function useBillPaymentOutcome() {
  const { accountId } = useAccount();
  const { openTab, openTabAtStart, popTo, popToTop } = useNavigation();
  const trackFailed = useTrackBillPaymentFailed();
  const trackSucceeded = useTrackBillPaymentSucceeded();
  const sayError = () => {
    trackFailed({ reason: 'Error' });
    void InfoAlert("Oops, something's gone wrong. Please try again later.");
  };

  const { isRunning } = useAction(billPayment, accountId, {
    onDone(_, paid, isEarlier) {
      if (isEarlier) return billPayment.sayMade(accountId, paid);
      trackSucceeded();
      popToTop();
      if (paid.navigateToHomeOnSuccess) {
        openTabAtStart(TabRoutes.More);
        openTab(TabRoutes.Home);
      }
      void InfoAlert(
        'Thank you for your successful payment, this amount has been credited to your QV account.',
      );
    },
    onRefused(error, _, isEarlier) {
      if (isEarlier || isLeft(error)) return;
      popTo(BillsRoutes.PaymentForm);
      if (error instanceof RejectedPayment) {
        trackFailed({ reason: `${error.code}: ${error.message}` });
        void InfoAlert('Bill payment rejected', error.message);
      } else sayError();
    },
    onUnknown(error, _, isEarlier) {
      if (isEarlier || isLeft(error)) return;
      popTo(BillsRoutes.PaymentForm);
      if (error instanceof Unclear) sayError();
    },
  });
  return isRunning;
}
