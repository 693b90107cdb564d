import { useRouteParams } from '@/core/navigation';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { RewardsRoutes } from '../routeNames';

/** What the page's events say of the wallet that it was opened from. */
export function useWalletEntity() {
  const { walletId } = useRouteParams(RewardsRoutes.Insights);
  return { walletId, about: { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] } };
}
