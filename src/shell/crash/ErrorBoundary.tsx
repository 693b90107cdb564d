import { Component, lazy, Suspense, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { captureException } from '@/core/platform/crash-reporter';
import { restartApp } from '@/core/platform/restart';
import { PlainErrorScreen, type FallbackProps } from './PlainErrorScreen';

// The plain error screen is shown until this one has loaded, and if it fails to.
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
    const texts = { description: 'Please try again later', CTAButtonLabel: 'Restart the app' };
    return (
      <SafeAreaProvider>
        <Suspense fallback={<PlainErrorScreen {...texts} onRetry={restartApp} />}>
          <ErrorScreen {...texts} onRetry={restartApp} />
        </Suspense>
      </SafeAreaProvider>
    );
  }
}
