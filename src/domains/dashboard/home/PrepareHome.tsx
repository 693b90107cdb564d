import { useEffect } from 'react';
import {
  useEnergyMrAccountServicesQuery,
  useGetDashboardServicesQuery,
} from '@/app/graphql/services.generated';
import { startFlags } from '@/app/flags';
import { setMessagingCustomer } from '@/app/platform/messaging';
import { useAccount } from '@/auth/session/state/account';
import { fetchContentCards } from '../cards/contentCards';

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
