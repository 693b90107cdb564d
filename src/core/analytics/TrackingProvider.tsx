import { useEffect, type ReactNode } from 'react';
import { useAccount } from '@/core/session/state/account';
import { tracker } from './tracker';

/** Says in whose session events happen. */
export function TrackingProvider({ children }: { children: ReactNode }) {
  const { accountId, accountNumber } = useAccount();
  useEffect(() => {
    // The account decides, and not the root that shows this: the phone's wallet opens a second one, and closes it.
    if (accountId && accountNumber) tracker.startSession(accountNumber, { accountNumber, accountId });
    else tracker.resetSession();
  }, [accountId, accountNumber]);
  return children;
}
