import type { Visit } from './visit';

export type Journey = { name: string; take: (visit: Visit) => Promise<void> };

export const journeys: Journey[] = [];

/** Adds a journey through the app, which `npm run journeys` runs in a real browser. */
export function journey(name: string, take: Journey['take']) {
  journeys.push({ name, take });
}
