import { useNavigation, useRouteParams } from '@/core/navigation';
import { WalletRoutes } from '../../wallet/routeNames';
import { AppleWalletSuccess } from '../apple-activation/AppleWalletSuccess';
import { PhoneWalletsRoutes } from '../routeNames';

/** Shown after a card was added to Apple Wallet from the app. */
export function SuccessScreen() {
  const { walletId } = useRouteParams(PhoneWalletsRoutes.AddToAppleSuccess);
  const { navigate } = useNavigation();
  return <AppleWalletSuccess onFinish={() => navigate(WalletRoutes.WalletDetails, { walletId })} />;
}
