import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/core/flags';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { appleWallet } from '@/core/platform/phone-wallets';
import { PageLoader } from '@/components/loading';
import { WalletRoutes } from '../../wallet/routeNames';
import { PhoneWalletsRoutes } from '../routeNames';
import { Activation } from './Activation';

/** Apple Wallet sends customers here to activate a card that they have put there. */
export function AddToAppleWallet() {
  const { serialNumber } = useRouteParams(PhoneWalletsRoutes.AddToAppleWallet);
  const { params: request } = useRoute();
  // Whoever is sent here again begins anew, also where the last time has left an outcome on the display.
  const [visit, setVisit] = useState({ request, count: 0 });
  if (visit.request !== request) setVisit({ request, count: visit.count + 1 });
  const { navigate } = useNavigation();
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_APPLE_WALLET, false);
  // Another phone says so, and doesn't just turn up elsewhere.
  const canOpen = !appleWallet.isAppleWalletLibraryAvailable() || (isOffered && Boolean(serialNumber));
  useEffect(() => {
    if (!canOpen) navigate(WalletRoutes.Dashboard);
  }, [canOpen, navigate]);
  return canOpen ? (
    <Activation key={visit.count} serialNumber={serialNumber ?? ''} />
  ) : (
    <PageLoader title="Processing..." />
  );
}
