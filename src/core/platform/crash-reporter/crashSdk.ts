import { breadcrumbsIntegration, init, reactNavigationIntegration } from '@sentry/react-native';
import type { StartOptions } from './types';

export { addBreadcrumb, captureException, captureMessage, setExtra, setUser } from '@sentry/react-native';

/**
 * Integrations that are left out. The first two add a failed function's arguments and the page's whole address to a
 * report. The third watches each call of a native module.
 */
const UNWANTED = ['BrowserApiErrors', 'HttpContext', 'TurboModuleContext'];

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
      ...defaults.filter(({ name }) => !UNWANTED.includes(name)),
      navigation,
      // Recorded presses would reveal a PIN.
      breadcrumbsIntegration({ dom: false }),
    ],
  });
}
