import { lazy, Suspense, type ComponentType, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import { restartApp } from '@/core/platform/restart';
import { PlainErrorScreen, type FallbackProps } from './PlainErrorScreen';

// If a part of the app failed to load, the error screen may fail to load too. Then the plain one is shown.
const ErrorScreen = lazy<ComponentType<FallbackProps>>(() =>
  import('@/components/error-screen/ErrorScreen').then(
    (module) => ({ default: module.ErrorScreen }),
    () => ({ default: PlainErrorScreen }),
  ),
);

const restartScreen = () => (
  <SafeAreaProvider>
    <Suspense fallback={null}>
      <ErrorScreen
        description="Please try again later"
        CTAButtonLabel="Restart the app"
        onRetry={restartApp}
      />
    </Suspense>
  </SafeAreaProvider>
);

/** For render errors outside of the screens: shows a screen with a button that restarts the app. */
export const AppErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={restartScreen}>{children}</ErrorBoundary>
);
