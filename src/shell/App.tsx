import { useAtomValue } from 'jotai';
import { lazy, Suspense } from 'react';
import { captureException } from '@/core/crash';
import { deleteDownloads } from '@/core/platform/files';
import { clearWebStorage } from '@/core/platform/web-storage';
import { LoggedOutFeatureFlagsProvider } from '@/shell/flags/LoggedOutFeatureFlagsProvider';
import { onLogout } from '@/core/session/onLogout';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { PageLoader } from '@/components/loading/PageLoader';
import { AuthNavigator } from './navigators/AuthNavigator';
import { RootApp } from './RootApp';

// Split into a bundle of its own, so that the first screen doesn't wait for it.
const LoggedInApp = lazy(async () => {
  const [app, { publishRoutes }] = await Promise.all([import('./LoggedInApp'), import('./publishRoutes')]);
  publishRoutes();
  return app;
});

// Deletes downloaded bills and other documents, also those of earlier runs of the app.
onLogout(() => void deleteDownloads().catch((error) => captureException(error)));
onLogout(() => void clearWebStorage().catch((error) => captureException(error)));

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
