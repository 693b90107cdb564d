import { buildSettings } from '@/core/buildSettings';
import { onLogout } from '@/core/session/onLogout';
import { setupSnowplowAdapter } from './snowplowAdapter';
import { trackingClient } from './trackingClient';

/** The app's only tracking client. */
export const tracker = trackingClient([
  setupSnowplowAdapter({
    collector: buildSettings.analyticsUrl,
    appId: 'mirandel',
    trackerName: 'my_account_app',
  }),
]);

onLogout(tracker.resetSession);
