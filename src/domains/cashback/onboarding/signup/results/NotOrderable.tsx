import { useEffect } from 'react';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { useIsSeen } from '@/components/hooks';
import { PageLoader } from '@/components/loading/PageLoader';
import { useGetCbcWalletsQuery } from '../../../wallet';
import { Ineligible } from './results';

/** For customers who can't order a card. Those who have one already are led to their wallet. */
export function NotOrderable() {
  const { openTabAtStart } = useNavigation();
  const isSeen = useIsSeen();
  const { data, loading } = useGetCbcWalletsQuery({
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  const hasWallet = Boolean(data?.wallets?.length);
  useEffect(() => {
    if (isSeen && hasWallet) openTabAtStart(TabRoutes.Cashback);
  }, [isSeen, hasWallet, openTabAtStart]);
  return loading || hasWallet ? <PageLoader title="" /> : <Ineligible />;
}
