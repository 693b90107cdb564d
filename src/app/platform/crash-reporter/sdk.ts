import { breadcrumbsIntegration, init, reactNavigationIntegration } from '@sentry/react-native';
import type { StartOptions } from './types';

export { addBreadcrumb, captureException, captureMessage, setExtra, setUser } from '@sentry/react-native';

export const navigation = reactNavigationIntegration({ enableTimeToInitialDisplay: true });

export function start(options: StartOptions) {
  init({
    ...options,
    // Traces end at the phone: no server gets headers of theirs.
    tracePropagationTargets: [],
    integrations: (defaults) => [
      // It would add to a report what the failed function was called with, which may be anything.
      ...defaults.filter(({ name }) => name !== 'BrowserApiErrors'),
      navigation,
      // What was pressed would tell a PIN from its keys.
      breadcrumbsIntegration({ dom: false }),
    ],
  });
}
