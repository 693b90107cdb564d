/*
 * Creates the app's tracking client and offers short ways to send events and page views through
 * it. The client is made when this module is first imported, and from then on a log-out resets its
 * session.
 */
import { useState } from 'react';
import { buildSettings } from '@/core/buildSettings';
import { onLogout } from '@/core/session/onLogout';
import { setupSnowplowAdapter } from './snowplowAdapter';
import { trackingClient } from './trackingClient';
import { EVENT, type TrackingEvent, type TrackingOptions } from './types';

/** The app's only tracking client. */
export const tracker = trackingClient([
  setupSnowplowAdapter({
    collector: buildSettings.analyticsUrl,
    appId: 'mirandel',
    trackerName: 'my_account_app',
  }),
]);

onLogout(tracker.resetSession);

export const track = ([name, properties, options]: TrackingEvent) =>
  tracker.send(EVENT.TRACK, name, properties, options);

/** Sends an event once, however often the mounted component asks for it. */
export function useTrackOnce() {
  const [sent] = useState(() => new Set<string>());
  return (event: TrackingEvent) => {
    // Only the name counts, so a second event with other properties is held back too.
    const [name] = event;
    if (sent.has(name)) return;
    sent.add(name);
    track(event);
  };
}

export const trackPage = (name: string, properties?: object, options?: TrackingOptions) =>
  tracker.send(EVENT.PAGE, name, properties, options);
