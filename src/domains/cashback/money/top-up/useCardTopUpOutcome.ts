import { getFirstGqlErrorReason, type Outcome } from '@/core/graphql/changes';
import { useNavigation } from '@/core/navigation';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { WalletRoutes } from '../../wallet/routeNames';
import { useTrackCashbackTopupSuccessPageViewed } from '../analytics';
import { MoneyRoutes } from '../routeNames';
import type { CardTopUpOrder } from './cardTopUp';

/** Says where each outcome of a top-up by card leads. `backToCards` closes the bank's page. */
export function useCardTopUpOutcome(backToCards: () => void) {
  const { goBack, navigate, popTo } = useNavigation();
  const trackSuccess = useTrackCashbackTopupSuccessPageViewed();

  return (outcome: Outcome<CardTopUpOrder>) => {
    const { walletId, amount, balance, card } = outcome.input;
    switch (outcome.status) {
      case 'done': {
        const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };
        trackSuccess({ topup_method: 'DEBIT_CARD' }, about);
        // Puts the wallet beneath the success screen, so that going back doesn't lead into the payment.
        popTo(WalletRoutes.WalletDetails, { walletId });
        const { expiryDate, last4Digits, scheme } = card;
        return navigate(MoneyRoutes.TopUpDebitCardSuccess, {
          walletId,
          amount,
          paymentMethod: { expiryDate, last4Digits, scheme },
          previousWalletBalance: balance,
        });
      }
      case 'refused': {
        backToCards();
        const reason = getFirstGqlErrorReason(outcome.error);
        return navigate(MoneyRoutes.TopUpDebitCardError, { walletId, amount, reason });
      }
      // Customers read wherever they are that a top-up isn't confirmed.
      case 'unconfirmed':
        return goBack();
      case 'unsent':
        return backToCards();
      default:
        return outcome satisfies never;
    }
  };
}
