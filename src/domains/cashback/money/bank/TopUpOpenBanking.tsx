import { View } from 'react-native';
import { LoadingOverlayBranded } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { PayByBank } from './PayByBank';
import { useTopUpOpenBanking } from './useTopUpOpenBanking';

export const TopUpOpenBankingTest = { container: 'top-up-open-banking' };

export function TopUpOpenBanking() {
  const { order, ...payment } = useTopUpOpenBanking();
  return (
    <NavigationContainer title="Top up" scrollable={false}>
      <View testID={TopUpOpenBankingTest.container} style={{ flex: 1 }}>
        {order ? <PayByBank {...payment} /> : <LoadingOverlayBranded />}
      </View>
    </NavigationContainer>
  );
}
