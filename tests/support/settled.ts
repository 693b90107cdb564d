import { act } from '@testing-library/react';
import { requests } from './whatHappened';

/** The app is settled after this number of event loop turns without activity. */
const QUIET_TURNS = 5;
const TIME_LIMIT = 10_000;

type Activity = { count: number; pending: Map<unknown, string> };

async function quiet(...activities: Activity[]) {
  const start = performance.now();
  const count = () => activities.reduce((sum, activity) => sum + activity.count, 0);
  let turns = 0;
  while (turns < QUIET_TURNS) {
    const before = count();
    await act(shortTimers.turn);
    const pending = activities.flatMap((activity) => [...activity.pending.values()]);
    turns = pending.length === 0 && count() === before ? turns + 1 : 0;
    if (performance.now() - start > TIME_LIMIT)
      throw new Error(`Not settled. Pending: ${pending.join(', ')}`);
  }
}

/** Waits until every request has its response and the screen shows it. */
export const answered = () => quiet(requests());

/**
 * Waits until no request and no short timer is pending, and the screen is drawn. After that, a test can say that
 * something hasn't happened.
 */
export const settled = () => quiet(requests(), shortTimers);
