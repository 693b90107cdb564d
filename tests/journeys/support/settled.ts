import type { Page, Request } from 'playwright-core';
import { watchTimers } from '../../support/timers';

/** The page is settled after this number of frames without activity. */
const QUIET_FRAMES = 5;
const TIME_LIMIT = 30_000;

/** Returns a function that waits until the page has no pending request, no short timer and nothing to draw. */
export async function watchActivity(page: Page) {
  let requests = 0;
  const pendingRequests = new Set<Request>();
  page.on('request', (request) => {
    // The connection for push messages stays open.
    if (request.resourceType() === 'eventsource') return;
    requests += 1;
    pendingRequests.add(request);
  });
  page.on('requestfinished', (request) => pendingRequests.delete(request));
  page.on('requestfailed', (request) => pendingRequests.delete(request));
  // The compiler puts this around the functions that it names, and the page doesn't have it.
  await page.addInitScript('window.__name = (named) => named');
  await page.addInitScript(watchTimers);

  const timersAfterFrame = () =>
    page.evaluate(async () => {
      await new Promise(requestAnimationFrame);
      await new Promise((resolve) => requestIdleCallback(resolve));
      return { timers: shortTimers.count, pending: [...shortTimers.pending.values()] };
    });

  return async () => {
    const start = Date.now();
    let last = -1;
    let frames = 0;
    while (frames < QUIET_FRAMES) {
      const { timers, pending } = await timersAfterFrame();
      pending.push(...[...pendingRequests].map((request) => request.url()));
      frames = pending.length === 0 && requests + timers === last ? frames + 1 : 0;
      last = requests + timers;
      if (Date.now() - start > TIME_LIMIT) throw new Error(`Not settled. Pending: ${pending.join(', ')}`);
    }
  };
}
