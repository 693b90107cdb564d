import { settings } from '@/core/settings';

/** Lets the attribution service learn which campaign brought the customer. Once, after the start. */
export const startAttribution = () =>
  // The customer needs nothing of this; a lost session is the service's loss alone.
  void fetch(`${settings.attributionUrl}/attribution/sessions`, {
    method: 'POST',
    body: JSON.stringify({ app_token: settings.attributionToken }),
  }).catch(() => {});
