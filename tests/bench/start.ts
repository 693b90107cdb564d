// How long a first visit waits for the landing screen, and how much JavaScript it loads before that,
// next to an empty app of the same stack. The same for phones, and how long a start with a session waits for Home.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type App, appFiles } from '../../sandbox/core/app';
import { listen } from '../../sandbox/core/http';
import { createSandbox } from '../../sandbox/core/sandbox';
import { run } from '../../scripts/run';
import { buildWeb, webFolder } from '../../scripts/webBuild';
import { findChromium } from '../journeys/support/chromium';
import { compareOnPhone } from './phones';

const VISITS = 11;

const temporary = mkdtempSync(join(tmpdir(), 'bench-'));

type Visit = { ms: number; bytes: number };

/** Builds the empty app into the folder, with the real app's `index.html`. */
async function buildEmptyApp(folder: string) {
  mkdirSync(folder);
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

/** Runs in the page. The text is visible when the frame after it begins. */
const reportWhenShown = `function look(text) {
  if (!document.body?.innerText.includes(text)) return requestAnimationFrame(() => look(text));
  requestAnimationFrame((ms) => {
    const scripts = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.js'));
    const bytes = scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
    fetch('/shown', { method: 'POST', body: JSON.stringify({ ms, bytes }) });
  });
}`;

/** Gives the browser time to settle before the visit begins. */
const waitingPage = `<script>setTimeout(() => location.replace('/'), 1000)</script>`;

/**
 * Opens a page in a browser that has never seen it, and measures until the text is on the display.
 * The page reports by itself: a debugger would slow a large app more than a small one.
 */
async function visit(folder: string, text: string) {
  const files = appFiles(folder);
  const script = `<script>(${reportWhenShown})(${JSON.stringify(text)})</script>`;
  const page = readFileSync(join(folder, 'index.html'), 'utf8').replace('<head>', `<head>${script}`);

  let report: (visit: Visit) => void;
  const reported = new Promise<Visit>((resolve) => (report = resolve));
  const answer: App['answer'] = (incoming, body, outgoing) => {
    if (incoming.url === '/shown') report(JSON.parse(body.toString()));
    const html = { '/wait': waitingPage, '/': page, '/shown': '' }[incoming.url!];
    if (html === undefined) files.answer(incoming, body, outgoing);
    else outgoing.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(html);
  };
  const server = await listen(createSandbox(), { port: 0, app: { answer } });
  const options = ['--headless', '--no-sandbox', '--no-first-run', '--window-size=390,844'];
  const browser = spawn(
    findChromium(),
    [
      ...options,
      `--user-data-dir=${mkdtempSync(join(temporary, 'profile-'))}`,
      `http://localhost:${server.port}/wait`,
    ],
    // A group of its own, since Debian starts the browser by a script.
    { stdio: 'ignore', detached: true },
  );
  const result = await reported;
  process.kill(-browser.pid!);
  await once(browser, 'exit');
  await server.close();
  return result;
}

const median = (visits: readonly Visit[], key: keyof Visit) =>
  visits.map((visit) => visit[key]).toSorted((a, b) => a - b)[Math.floor(visits.length / 2)]!;

async function compare() {
  const emptyFolder = join(temporary, 'empty');
  await buildWeb();
  await buildEmptyApp(emptyFolder);
  const empty: Visit[] = [];
  const app: Visit[] = [];
  // By turns, so that a busy machine slows both.
  for (let turn = 0; turn < VISITS; turn += 1) {
    empty.push(await visit(emptyFolder, 'Empty'));
    app.push(await visit(webFolder, 'Log in with password'));
  }
  const { modules, bytes, times } = await compareOnPhone(temporary);

  // Chromium's child processes still write to the folder when the browser has ended.
  process.on('exit', () => rmSync(temporary, { recursive: true, force: true }));

  const row = (what: string, small: number, large: number, unit: string) => {
    const figures = [small, large].map((figure) => `${figure.toFixed(0)} ${unit}`.padStart(12));
    console.log(what.padEnd(34) + figures.join('') + `${(large / small).toFixed(1)} ×`.padStart(10));
  };
  console.log(
    `\n${''.padEnd(34)}${'empty app'.padStart(12)}${'this app'.padStart(12)}${'ratio'.padStart(10)}`,
  );
  row('Landing screen shows after', median(empty, 'ms'), median(app, 'ms'), 'ms');
  row('JavaScript loaded before that', median(empty, 'bytes') / 1000, median(app, 'bytes') / 1000, 'kB');
  if (times) {
    row('On phones: landing screen after', times.empty, times.login, 'ms');
    row('On phones: Home, with a session', times.empty, times.home, 'ms');
  } else console.log('On phones: no times without HERMES=… (docs/screens.md)');
  row('On phones: modules before landing', modules.empty, modules.app, '');
  row('On phones: bytecode', bytes.empty / 1000, bytes.app / 1000, 'kB');
  process.exit();
}

void compare();
