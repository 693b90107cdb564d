import { settings } from '@/core/settings';
import { setupSnowplowAdapter } from './snowplowAdapter';
import { trackingClient } from './trackingClient';

/** The app's only tracking client. */
export const tracker = trackingClient([
  setupSnowplowAdapter({
    collector: settings.analyticsUrl,
    appId: 'mirandel',
    trackerName: 'my_account_app',
  }),
]);
