import { useAtomValue } from 'jotai';
import { lazy, Suspense, type ReactNode } from 'react';
import { isLoggedInAtom } from '@/core/session/state/auth';

// It asks the API, whose client the first screen shouldn't wait for.
const RefreshTimer = lazy(() => import('./RefreshTimer'));

/** Renews the session in time, as long as there is one. */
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
