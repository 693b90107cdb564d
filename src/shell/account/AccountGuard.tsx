import { lazy, Suspense, type ReactNode } from 'react';
import { useAccessToken } from '@/core/session/state/auth';

// Loaded on demand: it needs the GraphQL client, and the first screen shouldn't wait for that.
const AccountWatch = lazy(() => import('./AccountWatch'));

/** Shows new customers a message while their account is still being set up. */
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
