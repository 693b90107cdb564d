import type { Page, Request } from 'playwright-core';
import { watchTimers } from '../../support/timers';

/** Frames in a row without anything new. */
const CALM_FRAMES = 5;
const TIME_LIMIT = 30_000;

/** Follows a page. Returns a function that resolves once nothing more happens there by itself. */
export async function watchActivity(page: Page) {
  let count = 0;
  const underWay = new Set<Request>();
  page.on('request', (request) => {
    // This one stays open for the supplier's messages.
    if (request.resourceType() === 'eventsource') return;
    count += 1;
    underWay.add(request);
  });
  page.on('requestfinished', (request) => underWay.delete(request));
  page.on('requestfailed', (request) => underWay.delete(request));
  // The journeys' compiler marks functions with it.
  await page.addInitScript('window.__name = (named) => named');
  await page.addInitScript(watchTimers);

  /** The timers after the next frame, once the page has nothing to do. */
  const timers = () =>
    page.evaluate(async () => {
      await new Promise(requestAnimationFrame);
      await new Promise((resolve) => requestIdleCallback(resolve));
      return { count: shortTimers.count, left: [...shortTimers.underWay.values()] };
    });

  return async () => {
    const start = Date.now();
    let last = -1;
    for (let frames = 0; frames < CALM_FRAMES;) {
      const { count: timersSet, left } = await timers();
      left.push(...[...underWay].map((request) => request.url()));
      frames = left.length === 0 && count + timersSet === last ? frames + 1 : 0;
      last = count + timersSet;
      if (Date.now() - start > TIME_LIMIT) throw new Error(`Still busy. Under way: ${left.join(', ')}`);
    }
  };
}
