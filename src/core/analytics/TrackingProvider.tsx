import { useEffect, type ReactNode } from 'react';
import { useAccount } from '@/core/session/state/account';
import { tracker } from './tracker';

/** Files events under the account of the logged-in customer, until the log-out. */
export function TrackingProvider({ children }: { children: ReactNode }) {
  const { accountId, accountNumber } = useAccount();
  useEffect(() => {
    if (accountId && accountNumber) tracker.startSession(accountNumber, { accountNumber, accountId });
  }, [accountId, accountNumber]);
  return children;
}
