import type { Outcome } from '@/core/graphql/changes';
import { useNavigation } from '@/core/navigation';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import {
  useTrackCashbackTopupOpenBankingAborted,
  useTrackCashbackTopupOpenBankingPaymentFailed,
} from '../analytics';
import { MoneyRoutes } from '../routeNames';
import type { BankTopUpOrder } from './bankTopUp';

/** Says where each outcome of a top-up by bank leads. */
export function useBankTopUpOutcome() {
  const { goBack, replace } = useNavigation();
  const trackFailed = useTrackCashbackTopupOpenBankingPaymentFailed();
  const trackAborted = useTrackCashbackTopupOpenBankingAborted();

  return (status: Outcome<unknown>['status'], { walletId, amount }: BankTopUpOrder) => {
    const about = { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] };
    switch (status) {
      case 'done':
        return replace(MoneyRoutes.TopUpOpenBankingSuccess, { walletId, amount });
      // Also after a link that reports a failure, since any app can open it. The next top-up asks first.
      case 'unconfirmed':
      case 'refused':
        trackFailed({}, about);
        return replace(MoneyRoutes.TopUpOpenBankingError, { walletId, amount });
      // The customer has closed the checkout without paying.
      case 'unsent':
        trackAborted({}, about);
        return goBack();
      default:
        return status satisfies never;
    }
  };
}
