// How long a first visit waits for the landing screen, and how much JavaScript it loads before that,
// next to an empty app of the same stack.
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { appFiles } from '../../sandbox/core/app';
import { listen } from '../../sandbox/core/http';
import { createSandbox } from '../../sandbox/core/sandbox';
import { run } from '../../scripts/run';
import { buildWeb, webFolder } from '../../scripts/webBuild';
import { launchChromium } from '../journeys/support/chromium';

const VISITS = 11;

type Visit = { ms: number; bytes: number };

/** Builds the empty app into the folder, in the page that the app itself stands in. */
async function buildEmptyApp(folder: string) {
  const bundle = join(folder, 'empty.js');
  const entry = ['--entry-file', 'tests/bench/emptyApp.tsx', '--bundle-output', bundle];
  await run('expo', ['export:embed', '--platform', 'web', '--dev', 'false', ...entry]);
  const page = readFileSync(join(webFolder, 'index.html'), 'utf8');
  const bare = page.replaceAll(/<script[^>]*>.*?<\/script>|<link[^>]*>/gs, '');
  writeFileSync(
    join(folder, 'index.html'),
    bare.replace('</body>', '<script src="/empty.js" defer></script></body>'),
  );
}

/** Runs in the page. The frame that holds the text is on the display when the next one begins. */
const notesWhenShown = `function look(text) {
  const isThere = document.body?.innerText.includes(text);
  requestAnimationFrame(isThere ? () => (window.shownAt = performance.now()) : () => look(text));
}`;

/** Opens a page in a browser that has never seen it, and measures until the text is on the display. */
async function visit(folder: string, text: string): Promise<Visit> {
  const server = await listen(createSandbox(), { port: 0, app: appFiles(folder) });
  const browser = await launchChromium();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.addInitScript(`(${notesWhenShown})(${JSON.stringify(text)})`);
    await page.goto(`http://localhost:${server.port}`, { waitUntil: 'commit' });
    await page.waitForFunction('window.shownAt');
    return await page.evaluate(() => {
      const ms = (window as unknown as { shownAt: number }).shownAt;
      const scripts = (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).filter(
        ({ name, responseEnd }) => new URL(name).pathname.endsWith('.js') && responseEnd <= ms,
      );
      return { ms, bytes: scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) };
    });
  } finally {
    await browser.close();
    await server.close();
  }
}

const median = (visits: readonly Visit[], key: keyof Visit) =>
  visits.map((visit) => visit[key]).toSorted((a, b) => a - b)[Math.floor(visits.length / 2)]!;

async function compare() {
  const folder = mkdtempSync(join(tmpdir(), 'empty-'));
  await buildWeb();
  await buildEmptyApp(folder);
  const empty: Visit[] = [];
  const app: Visit[] = [];
  // By turns, so that whatever else the machine does slows both.
  for (let turn = 0; turn < VISITS; turn += 1) {
    empty.push(await visit(folder, 'Empty'));
    app.push(await visit(webFolder, 'Log in with password'));
  }
  rmSync(folder, { recursive: true });

  const row = (what: string, key: keyof Visit, unit: string, size: number) => {
    const [small, large] = [median(empty, key), median(app, key)];
    const figures = [small, large].map((figure) => `${(figure / size).toFixed(0)} ${unit}`.padStart(12));
    console.log(what.padEnd(34) + figures.join('') + `${(large / small).toFixed(1)} ×`.padStart(10));
  };
  console.log(
    `\n${''.padEnd(34)}${'empty app'.padStart(12)}${'this app'.padStart(12)}${'ratio'.padStart(10)}`,
  );
  row('Landing screen shows after', 'ms', 'ms', 1);
  row('JavaScript loaded before that', 'bytes', 'kB', 1000);
}

void compare();
