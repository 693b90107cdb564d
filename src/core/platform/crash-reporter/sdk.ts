import { breadcrumbsIntegration, init, reactNavigationIntegration } from '@sentry/react-native';
import type { StartOptions } from './types';

export { addBreadcrumb, captureException, captureMessage, setExtra, setUser } from '@sentry/react-native';

/** They add to a report what a failed function was called with, and the page's whole address. */
const TOO_CURIOUS = ['BrowserApiErrors', 'HttpContext'];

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
      ...defaults.filter(({ name }) => !TOO_CURIOUS.includes(name)),
      navigation,
      // What was pressed would tell a PIN from its keys.
      breadcrumbsIntegration({ dom: false }),
    ],
  });
}
