import { GlobalModalRoutes, TabRoutes, useNavigation, useRouteParams } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';
import { convertPenceToPounds } from '@/components/formatters';
import { askToPayAgain } from '@/components/payments';
import {
  useTrackBillPaymentCardSelected,
  useTrackBillPaymentConfirmed,
  useTrackMovedBackToAppHome,
  useTrackMovedBackToPaymentAmountSelection,
} from '../analytics';
import { BillsRoutes } from '../routeNames';
import { isLastPaymentUnconfirmed } from './unconfirmedPayment';

export function useBillPaymentConfirmation() {
  const order = useRouteParams(BillsRoutes.PaymentConfirmation);
  const { amountInPence, card } = order;
  const { navigate, goBack, openTabAtStart } = useNavigation();
  const { isConnected } = useConnection();
  const trackCardSelected = useTrackBillPaymentCardSelected();
  const trackConfirmed = useTrackBillPaymentConfirmed();
  const trackMovedBack = useTrackMovedBackToPaymentAmountSelection();
  const trackMovedHome = useTrackMovedBackToAppHome();

  const startPaying = () => {
    trackCardSelected({
      truncated_pan: card.lastFourDigits,
      payment_amount: convertPenceToPounds(amountInPence),
    });
    trackConfirmed();
    navigate(BillsRoutes.PaymentThreeDSecure, order);
  };

  return {
    amountInPence,
    card,
    pay() {
      // Without a connection the payment would fail with an unknown outcome, and count as possibly made.
      if (isConnected === false) navigate(GlobalModalRoutes.NoInternetConnectionScreen);
      else if (isLastPaymentUnconfirmed()) askToPayAgain().then(startPaying, () => {});
      else startPaying();
    },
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
