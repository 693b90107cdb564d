/*
 * Chooses between the logged-in app and the login screens by one atom, inside a shared root that
 * stays mounted when the choice changes.
 */
import { useAtomValue } from 'jotai';
import { lazy, Suspense } from 'react';
import { LoggedOutFeatureFlagsProvider } from '@/app/shell/flags/LoggedOutFeatureFlagsProvider';
import { isLoggedInAtom } from '@/auth/session/state/auth';
import { PageLoader } from '@/components/loading/PageLoader';
import { AuthNavigator } from './navigators/AuthNavigator';
import { RootApp } from './RootApp';

// A bundle of its own: the first screen doesn't wait for it.
const LoggedInApp = lazy(async () => {
  const [app, { publishRoutes }] = await Promise.all([import('./LoggedInApp'), import('./publishRoutes')]);
  // Runs before the lazy component resolves, so the routes are published by the time the logged-in
  // app first renders. If either import fails, neither step happens.
  publishRoutes();
  return app;
});

export function App() {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  return (
    <RootApp>
      {isLoggedIn ? (
        <Suspense fallback={<PageLoader title="Loading features..." />}>
          <LoggedInApp />
        </Suspense>
      ) : (
        <LoggedOutFeatureFlagsProvider>
          <AuthNavigator />
        </LoggedOutFeatureFlagsProvider>
      )}
    </RootApp>
  );
}
