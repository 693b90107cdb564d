import { buildSettings } from '@/core/buildSettings';

/**
 * Tells the attribution service of the app's start, so that it knows which campaign brought the customer. Call it
 * once.
 */
export const startAttribution = () =>
  // The customer doesn't need this, so a failure is ignored.
  void fetch(`${buildSettings.attributionUrl}/attribution/sessions`, {
    method: 'POST',
    body: JSON.stringify({ app_token: buildSettings.attributionToken }),
  }).catch(() => {});
