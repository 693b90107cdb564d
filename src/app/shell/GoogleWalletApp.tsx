import { useAtomValue } from 'jotai';
import { lazy, Suspense } from 'react';
import { isLoggedInAtom } from '@/auth/session/state/auth';
import { AuthNavigator } from './navigators/AuthNavigator';
import { RootApp } from './RootApp';

const GoogleWalletNavigator = lazy(() => import('./navigators/GoogleWalletNavigator'));

/** The root that the phone's wallet starts to activate a card. */
export function GoogleWalletApp() {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  return (
    <RootApp>
      {isLoggedIn ? (
        <Suspense fallback={null}>
          <GoogleWalletNavigator />
        </Suspense>
      ) : (
        <AuthNavigator />
      )}
    </RootApp>
  );
}
