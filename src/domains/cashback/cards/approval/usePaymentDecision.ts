import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { openOtherApp, useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { failureOf, paymentDecision, type Choice } from './paymentDecision';
import type { Challenge } from './useChallenge';

/**
 * Sends the customer's decision about a payment, and shows its result. `isInFront` means that the customer is making the
 * payment in this app, on the screen beneath.
 */
export function usePaymentDecision(token: string, walletId: string, isInFront: boolean) {
  const { navigate, goBack } = useNavigation();
  const canReturnToShop = useBooleanFlagValue(FeatureId.CASHBACK_3DS_REDIRECT, false);

  const { state, isRunning, run } = useAction(paymentDecision, token, {
    async onDone({ isSettled, shop }, { choice, challenge: { merchantName, amount } }) {
      if (isSettled) return;
      const result = { challenge: { merchantName, amount }, walletId };
      // Closes the challenge, so that going back doesn't lead to it.
      goBack();
      if (!isInFront) navigate(WalletRoutes.WalletDetails, { walletId });
      if (choice === 'decline') navigate(CardsRoutes.AuthorisePaymentDeclined, result);
      else if (isInFront || !canReturnToShop || !shop || !(await openOtherApp(shop))) {
        navigate(CardsRoutes.AuthorisePaymentAccepted, result);
      }
    },
    onFailed: (_, { choice }, status) =>
      navigate(CardsRoutes.AuthorisePaymentError, { type: failureOf(choice, status), walletId }),
  });

  return {
    decide: (choice: Choice, challenge: Challenge) => run({ choice, challenge, walletId }),
    isDeciding: isRunning,
    isSettled: state.status === 'done' && state.result.isSettled === true,
  };
}
