import { breadcrumbsIntegration, init, reactNavigationIntegration } from '@sentry/react-native';
import type { StartOptions } from './types';

export { addBreadcrumb, captureException, captureMessage, setExtra, setUser } from '@sentry/react-native';

export const navigation = reactNavigationIntegration({ enableTimeToInitialDisplay: true });

export function start(options: StartOptions) {
  init({
    ...options,
    integrations: [
      navigation,
      // What was pressed would tell a PIN from its keys.
      breadcrumbsIntegration({ dom: false }),
    ],
  });
}
