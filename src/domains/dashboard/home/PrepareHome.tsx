import { useEffect } from 'react';
import {
  useEnergyMrAccountServicesQuery,
  useGetDashboardServicesQuery,
} from '@/core/graphql/services.generated';
import { startFlags } from '@/core/flags';
import { useAppState } from '@/core/platform/app-state';
import { setMessagingCustomer } from '@/core/platform/messaging';
import { useAccount } from '@/core/session/state/account';
import { useLoadedAhead } from '@/components/hooks';
import { fetchContentCards } from '../content-cards/contentCards';

/** Loads the data of Home while the app is still starting. Renders nothing. */
export function PrepareHome() {
  const { accountId } = useAccount();
  const isAway = useAppState() === 'background';
  const skip = !accountId;
  useLoadedAhead(
    useGetDashboardServicesQuery({ variables: { accountId }, skip, fetchPolicy: 'cache-and-network' }),
  );
  useEnergyMrAccountServicesQuery({ skip });
  useEffect(() => startFlags('alertBanner'), []);
  useEffect(() => {
    if (!accountId || isAway) return;
    // Valid until the log-out.
    setMessagingCustomer(accountId);
    // Also at each return to the app, since a card may speak of a bill that has been paid meanwhile.
    void fetchContentCards();
  }, [accountId, isAway]);
  return null;
}
