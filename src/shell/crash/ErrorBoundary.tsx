import { Component, lazy, Suspense, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { captureException } from '@/core/platform/crash-reporter';
import { restartApp } from '@/core/platform/restart';
import { PlainErrorScreen, type FallbackProps } from './PlainErrorScreen';

// If a part of the app failed to load, the error screen may fail to load too. Then the plain one is shown.
const ErrorScreen = lazy<ComponentType<FallbackProps>>(() =>
  import('@/components/error-screen/ErrorScreen').then(
    (module) => ({ default: module.ErrorScreen }),
    () => ({ default: PlainErrorScreen }),
  ),
);

/** Catches render errors, and shows a screen with a button that restarts the app. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    captureException(error, { contexts: { react: { componentStack } } });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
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
  }
}
