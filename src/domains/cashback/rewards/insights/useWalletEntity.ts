import { useRouteParams } from '@/core/navigation';
import { cashbackCardCustomerEntity } from '../../analytics';
import { CashbackRoutes } from '../../routeNames';

/** What the page's events say of the wallet that it was opened from. */
export function useWalletEntity() {
  const { walletId } = useRouteParams(CashbackRoutes.Insights);
  return { walletId, about: { contexts: [cashbackCardCustomerEntity({ wallet_id: walletId })] } };
}
