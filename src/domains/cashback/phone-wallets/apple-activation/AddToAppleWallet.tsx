import { useEffect } from 'react';
import { FeatureId, useBooleanFlagValue } from '@/app/flags';
import { useNavigation, useRouteParams } from '@/app/navigation';
import { appleWallet } from '@/app/platform/phone-wallets';
import { PageLoader } from '@/components/loading';
import { CashbackRoutes } from '../../routeNames';
import { Activation } from './Activation';

/** Apple Wallet sends customers here to activate a card that they have put there. */
export function AddToAppleWallet() {
  const { serialNumber } = useRouteParams(CashbackRoutes.AddToAppleWallet);
  const { navigate } = useNavigation();
  const isOffered = useBooleanFlagValue(FeatureId.CASHBACK_APPLE_WALLET, false);
  // Another phone says so, and doesn't just turn up elsewhere.
  const canOpen = !appleWallet.isAppleWalletLibraryAvailable() || (isOffered && Boolean(serialNumber));
  useEffect(() => {
    if (!canOpen) navigate(CashbackRoutes.Dashboard);
  }, [canOpen, navigate]);
  return canOpen ? (
    <Activation key={serialNumber} serialNumber={serialNumber ?? ''} />
  ) : (
    <PageLoader title="Processing..." />
  );
}
