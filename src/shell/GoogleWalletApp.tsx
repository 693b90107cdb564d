import { createNavigationContainerRef } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { lazy, Suspense, useEffect, useState } from 'react';
import { navigationRef, RootNavigation, type Params } from '@/core/navigation';
import { LoggedOutFeatureFlagsProvider } from '@/shell/flags/LoggedOutFeatureFlagsProvider';
import { logout } from '@/core/session/logout';
import { SessionExpiredRoutes } from '@/core/session/routeNames';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { PageLoader } from '@/components/loading/PageLoader';
import { AuthNavigator } from './navigators/AuthNavigator';
import { RootApp } from './RootApp';

const GoogleWalletNavigator = lazy(() => import('./navigators/GoogleWalletNavigator'));

/**
 * Logs out when the session has expired. The main root would show a screen about it, but this root covers that. Here
 * the login follows at once.
 */
function useLoginAfterExpiry() {
  useEffect(() => {
    const check = () => {
      if (RootNavigation.getCurrentRoute()?.name === SessionExpiredRoutes.Expired) void logout();
    };
    check();
    return navigationRef.addListener('state', check);
  }, []);
}

/** The root that Google Wallet starts to activate a card, perhaps in front of the running app. */
export function GoogleWalletApp() {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  const [handle] = useState(() => createNavigationContainerRef<Record<string, Params | undefined>>());
  useLoginAfterExpiry();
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
