import { breadcrumbsIntegration, init, reactNavigationIntegration } from '@sentry/react-native';
import type { StartOptions } from './types';

export { addBreadcrumb, captureException, captureMessage, setExtra, setUser } from '@sentry/react-native';

/**
 * Integrations that are left out. The first two add a failed function's arguments and the page's whole address to a
 * report. The build has replaced the third.
 */
const UNWANTED = ['BrowserApiErrors', 'HttpContext', 'TurboModuleContext'];

export const navigation = reactNavigationIntegration({ enableTimeToInitialDisplay: true });

/**
 * The iPhone's own half notes each request too, with its whole address, and sends its reports by itself. What this half
 * notes is enough.
 */
const nativeNotes = { enableNetworkBreadcrumbs: false, enableNetworkTracking: false };

export function start(options: StartOptions) {
  init({
    ...options,
    ...nativeNotes,
    // Traces end at the phone: no server gets headers of theirs.
    tracePropagationTargets: [],
    integrations: (defaults) => [
      ...defaults.filter(({ name }) => !UNWANTED.includes(name)),
      navigation,
      // What was pressed would tell a PIN from its keys.
      breadcrumbsIntegration({ dom: false }),
    ],
  });
}
