import { act } from '@testing-library/react';
import { requests } from './whatHappened';

/** Turns of the event loop in a row without anything new. */
const CALM_TURNS = 5;
const TIME_LIMIT = 10_000;

type Activity = { count: number; underWay: Map<unknown, string> };

async function calm(...activities: Activity[]) {
  const start = performance.now();
  const count = () => activities.reduce((sum, activity) => sum + activity.count, 0);
  for (let turns = 0; turns < CALM_TURNS;) {
    const before = count();
    await act(shortTimers.turn);
    const left = activities.flatMap(({ underWay }) => [...underWay.values()]);
    turns = left.length === 0 && count() === before ? turns + 1 : 0;
    if (performance.now() - start > TIME_LIMIT) throw new Error(`Still busy. Under way: ${left.join(', ')}`);
  }
}

/** Resolves once the sandbox has answered every request and the screen shows it. */
export const answered = () => calm(requests());

/**
 * Resolves once nothing more happens by itself: every request has its answer, the app's short timers have ended, and the
 * screen shows it. What hasn't happened by then won't happen on a slower machine either.
 */
export const settled = () => calm(requests(), shortTimers);
