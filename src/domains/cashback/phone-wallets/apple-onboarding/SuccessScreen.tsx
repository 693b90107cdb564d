import { useNavigation, useRouteParams } from '@/core/navigation';
import { CashbackRoutes } from '../../routeNames';
import { Success } from '../apple-activation/Success';

/** After a card was added from inside the app. */
export function SuccessScreen() {
  const { walletId } = useRouteParams(CashbackRoutes.AddToAppleSuccess);
  const { navigate } = useNavigation();
  return <Success onFinish={() => navigate(CashbackRoutes.WalletDetails, { walletId })} />;
}
