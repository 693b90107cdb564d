import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { openOtherApp, useNavigation } from '@/core/navigation';
import { useAction } from '@/components/actions';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { ErrorType } from './errorDetails';
import { paymentDecision, type Choice } from './paymentDecision';
import type { Challenge } from './useChallenge';

const failures = { accept: ErrorType.UNABLE_TO_APPROVE, decline: ErrorType.UNABLE_TO_DECLINE };

/**
 * Sends the customer's decision about a payment, and shows its result. `isInFront` means that the customer is making the
 * payment in this app, on the screen beneath.
 */
export function usePaymentDecision(token: string, walletId: string, isInFront: boolean) {
  const { navigate, goBack } = useNavigation();
  const canReturnToShop = useBooleanFlagValue(FeatureId.CASHBACK_3DS_REDIRECT, false);
  const openError = (type: string) => navigate(CardsRoutes.AuthorisePaymentError, { type, walletId });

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
      openError(status === 'refused' ? failures[choice] : ErrorType.UNKNOWN),
  });

  return {
    decide: (choice: Choice, challenge: Challenge) => run({ choice, challenge, walletId }),
    isDeciding: isRunning,
    isSettled: state.status === 'done' && state.result.isSettled === true,
  };
}
