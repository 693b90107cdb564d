import { lazy, Suspense, type ReactNode } from 'react';
import { useAccessToken } from '@/core/session/state/auth';

// It asks the API, whose client the first screen shouldn't wait for.
const AccountWatch = lazy(() => import('./AccountWatch'));

/** Tells a customer who has just joined that the account is still being set up. */
export function AccountGuard({ children }: { children: ReactNode }) {
  const accessToken = useAccessToken();
  return (
    <>
      {accessToken !== '' && (
        <Suspense fallback={null}>
          <AccountWatch />
        </Suspense>
      )}
      {children}
    </>
  );
}
