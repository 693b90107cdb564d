import { createNavigationContainerRef } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { lazy, Suspense, useState } from 'react';
import type { Params } from '@/app/navigation';
import { LoggedOutFeatureFlagsProvider } from '@/app/shell/flags/LoggedOutFeatureFlagsProvider';
import { isLoggedInAtom } from '@/auth/session/state/auth';
import { PageLoader } from '@/components/loading/PageLoader';
import { AuthNavigator } from './navigators/AuthNavigator';
import { RootApp } from './RootApp';

const GoogleWalletNavigator = lazy(() => import('./navigators/GoogleWalletNavigator'));

/** The root that the phone's wallet starts to activate a card, perhaps in front of the running app. */
export function GoogleWalletApp() {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  const [handle] = useState(() => createNavigationContainerRef<Record<string, Params | undefined>>());
  return (
    <RootApp handle={handle}>
      {isLoggedIn ? (
        <Suspense fallback={<PageLoader title="Loading..." />}>
          <GoogleWalletNavigator />
        </Suspense>
      ) : (
        <LoggedOutFeatureFlagsProvider>
          <AuthNavigator />
        </LoggedOutFeatureFlagsProvider>
      )}
    </RootApp>
  );
}
