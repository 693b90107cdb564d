import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { WalletRoutes } from '../../wallet/routeNames';

/**
 * Redirects to the wallet if a link has opened the screen without cards, or on a phone without Apple Wallet. The wallet
 * opens the prompts that are due.
 */
export function ToWallet({ walletId }: { walletId: string }) {
  const { navigate } = useNavigation();
  useEffect(() => navigate(WalletRoutes.WalletDetails, { walletId }), [navigate, walletId]);
  return null;
}
