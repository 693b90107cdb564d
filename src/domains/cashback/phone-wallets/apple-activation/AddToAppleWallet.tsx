import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { appleWallet } from '@/core/platform/phone-wallets';
import { PageLoader } from '@/components/loading';
import { WalletRoutes } from '../../wallet/routeNames';
import { PhoneWalletsRoutes } from '../routeNames';
import { AppleWalletActivation } from './AppleWalletActivation';

/** Apple Wallet opens this screen to activate a card that the customer has added there. */
export function AddToAppleWallet() {
  const { serialNumber } = useRouteParams(PhoneWalletsRoutes.AddToAppleWallet);
  const { params: request } = useRoute();
  // A new request restarts the activation, even if the screen still shows the last result.
  const [visit, setVisit] = useState({ request, count: 0 });
  if (visit.request !== request) setVisit({ request, count: visit.count + 1 });
  const { navigate } = useNavigation();
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_APPLE_WALLET, false);
  // Without Apple Wallet the screen opens too, and says that there is nothing to activate.
  const canOpen = !appleWallet.isAppleWalletLibraryAvailable() || (isOffered && Boolean(serialNumber));
  useEffect(() => {
    if (!canOpen) navigate(WalletRoutes.Dashboard);
  }, [canOpen, navigate]);
  return canOpen ? (
    <AppleWalletActivation key={visit.count} serialNumber={serialNumber ?? ''} />
  ) : (
    <PageLoader title="Processing..." />
  );
}
