import { useEffect } from 'react';
import {
  useEnergyMrAccountServicesQuery,
  useGetDashboardServicesQuery,
} from '@/core/graphql/services.generated';
import { startFlags } from '@/core/flags';
import { setMessagingCustomer } from '@/core/platform/messaging';
import { useAccount } from '@/core/session/state/account';
import { fetchContentCards } from '../content-cards/contentCards';

/** Asks for what Home shows while the app is still getting ready, so that Home opens with it. Draws nothing. */
export function PrepareHome() {
  const { accountId } = useAccount();
  const skip = !accountId;
  useGetDashboardServicesQuery({ variables: { accountId }, skip, fetchPolicy: 'cache-and-network' });
  useEnergyMrAccountServicesQuery({ skip });
  useEffect(() => startFlags('alertBanner'), []);
  useEffect(() => {
    if (!accountId) return;
    // From now until the log-out the messaging service knows whose phone this is.
    setMessagingCustomer(accountId);
    void fetchContentCards();
  }, [accountId]);
  return null;
}
