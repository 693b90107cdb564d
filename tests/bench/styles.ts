// How much the design system's styles cost: a screen of 200 elements next to the same one with plain views.
// npx tsx tests/bench/styles.ts
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { run } from '../../scripts/run';
import { launchChromium } from '../journeys/support/chromium';

const PAGES = 15;
/**
 * Rounds within one page. The later figures use only the second half, 100 to 199, when the page
 * has warmed up.
 */
const ROUNDS = 200;

type Times = { first: number; again: number }[];

async function build() {
  const folder = mkdtempSync(join(tmpdir(), 'styles-'));
  const bundle = join(folder, 'page.js');
  const page = ['--entry-file', 'tests/bench/stylesPage.tsx', '--bundle-output', bundle];
  await run('expo', ['export:embed', '--platform', 'web', '--dev', 'false', ...page]);
  // A `</script` within the code would end the inline script early. In a JavaScript string the
  // escaped form means the same.
  const script = readFileSync(bundle, 'utf8').replaceAll('</script', '<\\/script');
  rmSync(folder, { recursive: true });
  return `<!doctype html><body><script>${script}</script>`;
}

/**
 * Opens a new page for each call, so that its first round is a real first drawing.
 */
async function measure(browser: Browser, body: string, name: string): Promise<Times> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  // Answers each request with the page itself, so no server has to run at the address below.
  await page.route('**', (route) => route.fulfill({ contentType: 'text/html;charset=utf-8', body }));
  await page.goto('http://localhost');
  const times = await page.evaluate<Times>(`measure('${name}', ${ROUNDS})`);
  await page.close();
  return times;
}

/**
 * For 15 pages this takes index 7 of the sorted values, the middle one.
 */
const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1]!;
const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

async function compare() {
  const body = await build();
  const browser = await launchChromium();
  const times: Record<string, Times[]> = { kit: [], plain: [] };
  // By turns, so that a busy machine slows both.
  for (let page = 0; page < PAGES; page++)
    for (const name in times) times[name]!.push(await measure(browser, body, name));
  await browser.close();

  // `read` reduces a page's rounds to one number, and the median over the pages keeps a single
  // slow page from moving the result.
  const report = (what: string, read: (page: Times) => number) => {
    const [kit, plain] = [times.kit!, times.plain!].map((pages) => median(pages.map(read)));
    console.log(
      `${what}: ${kit!.toFixed(2)} ms, plain ${plain!.toFixed(2)} ms, ratio ${(kit! / plain!).toFixed(2)}`,
    );
  };
  // Only round 0 of each page, which includes the work that is done once.
  report('first screen after the start', ([first]) => first!.first);
  report('screen opened later', (page) => mean(page.slice(ROUNDS / 2).map(({ first }) => first)));
  report('screen drawn again', (page) => mean(page.slice(ROUNDS / 2).map(({ again }) => again)));
}

void compare();
