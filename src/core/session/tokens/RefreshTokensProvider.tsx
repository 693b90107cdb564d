import { useAtomValue } from 'jotai';
import { lazy, Suspense, type ReactNode } from 'react';
import { isLoggedInAtom } from '@/core/session/state/auth';

// Loaded on demand: it needs the GraphQL client, and the first screen shouldn't wait for that.
const RefreshTimer = lazy(() => import('./RefreshTimer'));

/** Refreshes the tokens before they expire, while a customer is logged in. */
export function RefreshTokensProvider({ children }: { children: ReactNode }) {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  return (
    <>
      {isLoggedIn && (
        <Suspense fallback={null}>
          <RefreshTimer />
        </Suspense>
      )}
      {children}
    </>
  );
}
