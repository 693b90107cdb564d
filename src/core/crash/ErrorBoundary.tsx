import { Component, type ErrorInfo, type ReactNode } from 'react';
import { captureException } from '@/core/platform/crash-reporter';

type Props = {
  /** Shown in place of the part that has failed. Without it the part is left out. */
  fallback?: (tryAgain: () => void) => ReactNode;
  children: ReactNode;
};

/** Reports a render error, and keeps it from the rest of the app. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    captureException(error, { contexts: { react: { componentStack } } });
  }

  override render() {
    const { fallback, children } = this.props;
    if (!this.state.hasFailed) return children;
    return fallback?.(() => this.setState({ hasFailed: false })) ?? null;
  }
}
