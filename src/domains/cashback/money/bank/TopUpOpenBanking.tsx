import { LoadingOverlayBranded } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { PayByBank } from './PayByBank';
import { useTopUpOpenBanking } from './useTopUpOpenBanking';

export const TopUpOpenBankingTest = { container: 'top-up-open-banking' };

export function TopUpOpenBanking() {
  const { order, beginPaying, abort } = useTopUpOpenBanking();
  return (
    <NavigationContainer title="Top up" scrollable={false}>
      {order ? <PayByBank {...order} onOpen={beginPaying} onAbort={abort} /> : <LoadingOverlayBranded />}
    </NavigationContainer>
  );
}
