import { useEffect } from 'react';
import { useNavigation } from '@/core/navigation';
import { CashbackRoutes } from '../../routeNames';

/** A link names no cards, and may reach a phone without Apple Wallet. The wallet itself offers what is due. */
export function ToWallet({ walletId }: { walletId: string }) {
  const { navigate } = useNavigation();
  useEffect(() => navigate(CashbackRoutes.WalletDetails, { walletId }), [navigate, walletId]);
  return null;
}
