import { useRouteParams } from '@/core/navigation';
import { cashbackCardCustomerEntity } from '../../shared/analytics';
import { RewardsRoutes } from '../routeNames';

/** The wallet from which the insights were opened, and the context that it adds to their events. */
export function useWalletEntity() {
  const { walletId } = useRouteParams(RewardsRoutes.Insights);
  return { walletId, about: { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] } };
}
