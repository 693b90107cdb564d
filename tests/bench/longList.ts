// Scrolls through the gallery's long list, slowly and fast, and looks at each frame for places without a row:
// npx tsx tests/bench/longList.ts
import type { AddressInfo } from 'node:net';
import { startGallery } from '../gallery/server';
import { launchChromium } from '../journeys/support/chromium';

/** Runs in the page. `speed` is in points a frame. */
async function scroll(speed: number) {
  const root = document.querySelector('[data-testid=long-list]')!;
  const list = [...root.querySelectorAll('div')].find((element) => element.scrollHeight > 100_000)!;
  const { x, y, height } = list.getBoundingClientRect();
  const isBlank = (part: number) =>
    !document.elementFromPoint(x + 80, y + height * part)?.closest('.legend-list-content-container > * > *');
  const result = { speed, frames: 0, blank: 0, slowest: 0, elements: 0 };
  list.scrollTop = 0;
  let last = performance.now();
  while (result.frames < 400 && list.scrollTop + height < list.scrollHeight) {
    list.scrollTop += speed;
    const now = await new Promise(requestAnimationFrame);
    result.frames += 1;
    result.blank += Number([0.02, 0.25, 0.5, 0.75, 0.97].some(isBlank));
    result.slowest = Math.round(Math.max(result.slowest, now - last));
    result.elements = Math.max(result.elements, root.querySelectorAll('*').length);
    last = now;
  }
  return result;
}

async function main() {
  const server = startGallery(0, { once: true });
  const browser = await launchChromium();
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  // `tsx` wraps named functions in `__name`, which the page doesn't have.
  await page.addInitScript('window.__name = (named) => named');
  const { port } = server.address() as AddressInfo;
  await page.goto(`http://localhost:${port}/?section=ComponentsLongList&mode=light`, { timeout: 120_000 });
  await page.getByText('Day 200').waitFor();
  const results = [];
  for (const speed of [20, 60, 150, 400]) results.push(await page.evaluate(scroll, speed));
  console.table(results);
  await browser.close();
  server.close();
  process.exitCode = results.some(({ blank }) => blank > 0) ? 1 : 0;
}

void main();
