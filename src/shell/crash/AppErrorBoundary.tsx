import { lazy, Suspense, type ComponentType, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ErrorBoundary } from '@/core/crash/ErrorBoundary';
import { restartApp } from '@/core/platform/restart';
import { PlainErrorScreen, type FallbackProps } from './PlainErrorScreen';

// The plain error screen is shown until this one has loaded, and if it fails to.
const ErrorScreen = lazy<ComponentType<FallbackProps>>(() =>
  import('@/components/error-screen/ErrorScreen').then(
    (module) => ({ default: module.ErrorScreen }),
    () => ({ default: PlainErrorScreen }),
  ),
);

const texts = { description: 'Please try again later', CTAButtonLabel: 'Restart the app' };

const restartScreen = () => (
  <SafeAreaProvider>
    <Suspense fallback={<PlainErrorScreen {...texts} onRetry={restartApp} />}>
      <ErrorScreen {...texts} onRetry={restartApp} />
    </Suspense>
  </SafeAreaProvider>
);

/** For render errors outside of the screens: shows a screen with a button that restarts the app. */
export const AppErrorBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={restartScreen}>{children}</ErrorBoundary>
);
