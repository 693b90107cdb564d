import { useAtomValue } from 'jotai';
import { Suspense } from 'react';
import { captureException } from '@/core/crash';
import { deleteDownloads } from '@/core/platform/files';
import { clearWebSession } from '@/core/platform/web-storage';
import { LoggedOutFeatureFlagsProvider } from '@/shell/flags/LoggedOutFeatureFlagsProvider';
import { onLogout } from '@/core/session/onLogout';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { PageLoader } from '@/components/loading/PageLoader';
import { useLaunchLink } from './linking/incomingLinks';
import { LoggedInPart } from './LoggedInPart';
import { AuthNavigator } from './navigators/AuthNavigator';
import { RootApp } from './RootApp';

// Deletes downloaded bills and other documents, also those of earlier runs of the app.
onLogout(() => void deleteDownloads().catch((error) => captureException(error)));
onLogout(() => void clearWebSession().catch((error) => captureException(error)));

export function App() {
  const isLoggedIn = useAtomValue(isLoggedInAtom);
  // Where the logged-in app starts depends on the link. Until then the phone's launch screen covers the app.
  const canOpen = useLaunchLink({ isAwaited: isLoggedIn });
  if (!canOpen) return null;
  return (
    <RootApp>
      {isLoggedIn ? (
        <Suspense fallback={<PageLoader title="Loading features..." />}>
          <LoggedInPart />
        </Suspense>
      ) : (
        <LoggedOutFeatureFlagsProvider>
          <AuthNavigator />
        </LoggedOutFeatureFlagsProvider>
      )}
    </RootApp>
  );
}
