/*
 * Sends page and track events through the shared tracker, directly or through a hook that
 * remembers the names it has sent.
 */
import { useState } from 'react';
import { tracker } from './tracker';
import { EVENT, type TrackingEvent, type TrackingOptions } from './types';

export const track = ([name, properties, options]: TrackingEvent) =>
  tracker.send(EVENT.TRACK, name, properties, options);

/** Sends an event once, however often the mounted component asks for it. */
export function useTrackOnce() {
  // The Set lives as long as the component and is changed in place, so sending causes no render.
  const [sent] = useState(() => new Set<string>());
  return (event: TrackingEvent) => {
    // Only the name counts: a second event with the same name but other properties is dropped.
    const [name] = event;
    if (sent.has(name)) return;
    sent.add(name);
    track(event);
  };
}

export const trackPage = (name: string, properties?: object, options?: TrackingOptions) =>
  tracker.send(EVENT.PAGE, name, properties, options);
