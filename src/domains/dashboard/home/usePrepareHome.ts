import { useEffect } from 'react';
import { startFlags } from '@/app/flags';
import { setMessagingCustomer } from '@/app/platform/messaging';
import { useAccount } from '@/auth/state/account';
import { fetchContentCards } from '../cards/contentCards';

/** Asks for what stands at the top of Home while the app is still getting ready, so that it needn't push the rest down. */
export function usePrepareHome() {
  const { accountId } = useAccount();
  useEffect(() => startFlags('alertBanner'), []);
  useEffect(() => {
    if (!accountId) return;
    // From now until the log-out the messaging service knows whose phone this is.
    setMessagingCustomer(accountId);
    void fetchContentCards();
  }, [accountId]);
}
