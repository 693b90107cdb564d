/*
 * Asks the network for the customer's wallets to tell two cases apart. With at least one wallet, a
 * loader shows until the Cashback tab opens at its start. With none, the customer reads why they
 * can't order.
 */
import { useEffect } from 'react';
import { TabRoutes, useNavigation } from '@/core/navigation';
import { useIsSeen } from '@/components/hooks';
import { PageLoader } from '@/components/loading/PageLoader';
import { ResponseHandler } from '@/components/response-handler';
import { useGetCbcWalletsQuery } from '../../../wallet';
import { Ineligible } from './signupResults';

/** For customers who can't order a card. Those who have one already are led to their wallet. */
export function NotOrderable() {
  const { openTabAtStart } = useNavigation();
  const isSeen = useIsSeen();
  const response = useGetCbcWalletsQuery({
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  const hasWallet = Boolean(response.data?.wallets?.length);
  // The tab is switched only while this screen is seen, so a late response doesn't pull the
  // customer away from another one.
  useEffect(() => {
    if (isSeen && hasWallet) openTabAtStart(TabRoutes.Cashback);
  }, [isSeen, hasWallet, openTabAtStart]);
  return (
    <ResponseHandler data={response} title="">
      {hasWallet ? <PageLoader title="" /> : <Ineligible />}
    </ResponseHandler>
  );
}
