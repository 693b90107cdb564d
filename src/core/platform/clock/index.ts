import { uptime } from './uptime';

export { uptime };

/** The servers' time when `uptime` was 0. Unknown until the first response. */
let origin: number | undefined;

/**
 * The servers' time in milliseconds, since the phone's clock may be wrong. Before the first response, the phone's clock
 * serves. To measure how long something takes, use `uptime`.
 */
export const now = () => (origin === undefined ? Date.now() : Math.round(origin + uptime()));

/**
 * Sets the clock by a response's `Date`, which has whole seconds. The server wrote it between the request's start and
 * now, so only a clock outside these limits is moved, and a slow response moves it little. Responses from a cache have an
 * old date: pass only those to POST requests, which caches don't store.
 */
export function setClock(date: string | null, sentAt: number) {
  const time = Date.parse(date ?? '');
  if (Number.isNaN(time)) return;
  const received = uptime();
  origin = Math.min(Math.max(now() - received, time - received), time + 1000 - sentAt);
}
