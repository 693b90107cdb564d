import { breadcrumbsIntegration, init, reactNavigationIntegration } from '@sentry/react-native';
import type { StartOptions } from './types';

export { addBreadcrumb, captureException, captureMessage, setExtra, setUser } from '@sentry/react-native';

/** They add to a report what a failed function was called with, and the page's whole address. */
const TOO_CURIOUS = ['BrowserApiErrors', 'HttpContext'];

export const navigation = reactNavigationIntegration({ enableTimeToInitialDisplay: true });

/**
 * On iPhones the SDK's native part also records each request with its whole address, and sends reports by itself. The
 * breadcrumbs of the JavaScript part are enough.
 */
const nativeNotes = { enableNetworkBreadcrumbs: false, enableNetworkTracking: false };

export function start(options: StartOptions) {
  init({
    ...options,
    ...nativeNotes,
    // No server gets tracing headers.
    tracePropagationTargets: [],
    integrations: (defaults) => [
      ...defaults.filter(({ name }) => !TOO_CURIOUS.includes(name)),
      navigation,
      // Recorded presses would reveal a PIN.
      breadcrumbsIntegration({ dom: false }),
    ],
  });
}
