/*
 * Backs the step in which the customer confirms a bill payment. The order arrives in the route's
 * parameters and goes on unchanged to the screen with the bank's page, which makes the request.
 * Here the state of that payment is only read, per account, so that the screen can tell if one is
 * still running.
 */
import { TabRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { useAccount } from '@/core/session/state/account';
import { useAction } from '@/components/actions';
import { convertPenceToPounds } from '@/components/formatters';
import { usePayButton } from '@/components/payments';
import {
  useTrackBillPaymentCardSelected,
  useTrackBillPaymentConfirmed,
  useTrackMovedBackToAppHome,
  useTrackMovedBackToPaymentAmountSelection,
} from '../analytics';
import { BillsRoutes } from '../routeNames';
import { billPayment, billPayments } from './billPayment';

export function useBillPaymentConfirmation() {
  const order = useRouteParams(BillsRoutes.PaymentConfirmation);
  const { amountInPence, card } = order;
  const { navigate, goBack, openTabAtStart } = useNavigation();
  const { accountId } = useAccount();
  // The customer may have gone back from the page of a payment that is still under way.
  const { isRunning: isPaying } = useAction(billPayment, accountId);
  const trackCardSelected = useTrackBillPaymentCardSelected();
  const trackConfirmed = useTrackBillPaymentConfirmed();
  const trackMovedBack = useTrackMovedBackToPaymentAmountSelection();
  const trackMovedHome = useTrackMovedBackToAppHome();

  const [pay] = usePayButton(billPayments, accountId, () => {
    // Analytics gets the amount in pounds, while the order that is passed on stays in pence.
    trackCardSelected({
      truncated_pan: card.last4Digits,
      payment_amount: convertPenceToPounds(amountInPence),
    });
    trackConfirmed();
    // The next screen pays only if isPressed is true, and sets it to false before it pays. Without
    // the flag it would go straight back.
    navigate(BillsRoutes.PaymentThreeDSecure, { ...order, isPressed: true });
  });

  return {
    amountInPence,
    card,
    isPaying,
    pay,
    goBack() {
      trackMovedBack();
      goBack();
    },
    goHome() {
      trackMovedHome();
      openTabAtStart(TabRoutes.Home);
    },
  };
}
