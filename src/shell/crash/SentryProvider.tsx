/*
 * An effect copies the account from the session state to the crash reporter, so that errors
 * captured outside of React carry it too.
 */
import { useEffect, type ReactNode } from 'react';
import { setReportUser } from '@/core/platform/crash-reporter';
import { useAccount } from '@/core/session/state/account';
import { AppErrorBoundary } from './AppErrorBoundary';

/** Adds the customer's account to crash reports, and catches render errors. */
export function SentryProvider({ children }: { children: ReactNode }) {
  const { accountId, accountNumber } = useAccount();
  useEffect(() => {
    // If either value is empty, the user is cleared.
    setReportUser(accountId && accountNumber ? { id: accountId, username: accountNumber } : null);
  }, [accountId, accountNumber]);
  return <AppErrorBoundary>{children}</AppErrorBoundary>;
}
