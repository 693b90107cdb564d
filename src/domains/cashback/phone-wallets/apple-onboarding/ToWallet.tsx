import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { WalletRoutes } from '../../wallet/routeNames';

/** A link names no cards, and may reach a phone without Apple Wallet. The wallet itself offers what is due. */
export function ToWallet({ walletId }: { walletId: string }) {
  const { navigate } = useNavigation();
  useEffect(() => navigate(WalletRoutes.WalletDetails, { walletId }), [navigate, walletId]);
  return null;
}
