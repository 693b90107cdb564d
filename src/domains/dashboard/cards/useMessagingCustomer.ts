import { useEffect } from 'react';
import { setMessagingCustomer } from '@/app/platform/messaging';
import { useAccount } from '@/auth/state/account';
import { fetchContentCards } from './contentCards';

/** Tells the messaging service who has logged in, and asks for the cards while the app is still getting ready. */
export function useMessagingCustomer() {
  const { accountId } = useAccount();
  useEffect(() => {
    if (!accountId) return;
    setMessagingCustomer(accountId);
    void fetchContentCards();
  }, [accountId]);
}
