import type { Visit } from './visit';

export type Journey = { name: string; take: (visit: Visit) => Promise<void> };

export const journeys: Journey[] = [];

/** Describes a way through the app in a real browser. `npm run journeys` takes them all, several at a time. */
export function journey(name: string, take: Journey['take']) {
  journeys.push({ name, take });
}
