import { useEffect, type ReactNode } from 'react';
import { useAccount } from '@/auth/session/state/account';
import { tracker } from './tracker';

/** Says in whose session events happen. */
export function TrackingProvider({ children }: { children: ReactNode }) {
  const { accountId, accountNumber } = useAccount();
  useEffect(() => {
    if (!accountId || !accountNumber) return;
    tracker.startSession(accountNumber, { accountNumber, accountId });
    return tracker.resetSession;
  }, [accountId, accountNumber]);
  return children;
}
