import { Component, type ErrorInfo, type ReactNode } from 'react';
import { captureException } from '@/app/platform/crash-reporter';

export class ErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    captureException(error, { contexts: { react: { componentStack } } });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
