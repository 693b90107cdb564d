import { useEffect, type ReactNode } from 'react';
import { useAccount } from '@/core/session/state/account';
import { tracker } from './tracker';

/** Files events under the account of the logged-in customer. */
export function TrackingProvider({ children }: { children: ReactNode }) {
  const { accountId, accountNumber } = useAccount();
  useEffect(() => {
    // Follows the account, not this component's mounting: when Google Wallet opens and closes the app's second root,
    // the session goes on.
    if (accountId && accountNumber) tracker.startSession(accountNumber, { accountNumber, accountId });
  }, [accountId, accountNumber]);
  return children;
}
