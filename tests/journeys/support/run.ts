import { mkdtempSync, readdirSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import type { Browser } from 'playwright-core';
import { appFiles } from '../../../sandbox/core/app';
import { listen } from '../../../sandbox/core/http';
import { createSandbox } from '../../../sandbox/core/sandbox';
import { buildWeb, webFolder } from '../../../scripts/webBuild';
import { journeys, type Journey } from '.';
import { launchChromium } from './chromium';
import { startVisit } from './visit';

/** The longest journey takes half a minute alone, and two minutes or more on a busy machine. */
const TIME_LIMIT = 300_000;
const folder = join(__dirname, '..');

const timeLimit = () =>
  new Promise<never>((_, reject) => {
    setTimeout(() => reject(new Error(`Not finished after ${TIME_LIMIT / 1000} s`)), TIME_LIMIT).unref();
  });

/** Takes one journey and returns what went wrong, if anything. */
async function take({ name, take }: Journey, browser: Browser) {
  const sandbox = createSandbox();
  const server = await listen(sandbox, { port: 0, app: appFiles(webFolder) });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    // Animations would only slow the journeys down.
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(30_000);
  const visit = await startVisit(context, sandbox, `http://localhost:${server.port}`);
  try {
    await Promise.race([take(visit), timeLimit()]);
    if (visit.errors.length > 0) throw new Error('The page reported errors');
    return undefined;
  } catch (error) {
    const screenshot = join(mkdtempSync(join(tmpdir(), 'journey-')), `${name.replaceAll(/\W+/g, '-')}.png`);
    await visit.page.screenshot({ path: screenshot }).catch(() => {});
    const { stack = String(error) } = error as Error;
    return [
      stripVTControlCharacters(stack).replaceAll(/\n +at (?!.*\.journey\.ts).*/g, ''),
      ...[...new Set(visit.errors)].slice(0, 3).map((text) => `page: ${text.slice(0, 600)}`),
      `at ${visit.page.url()}, seen in ${screenshot}`,
    ].join('\n');
  } finally {
    await context.close();
    await server.close();
  }
}

async function main() {
  const wanted = process.argv.slice(2);
  await buildWeb();
  const queue: Journey[] = [];
  for (const file of readdirSync(folder).filter((file) => file.endsWith('.journey.ts'))) {
    const before = journeys.length;
    await import(join(folder, file));
    const all = journeys.slice(before);
    queue.push(
      ...all.filter(
        ({ name }) => wanted.length === 0 || wanted.some((word) => `${file} ${name}`.includes(word)),
      ),
    );
  }

  const browser = await launchChromium();
  const count = queue.length;
  const troubled: Journey[] = [];
  const attempt = async (journey: Journey) => {
    const start = Date.now();
    const problem = await take(journey, browser);
    console.log(`${problem ? '✗' : '✓'} ${journey.name} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
    if (problem) console.log(problem.replaceAll(/^/gm, '    '));
    return !problem;
  };
  const work = async () => {
    for (let journey = queue.shift(); journey; journey = queue.shift()) {
      if (!(await attempt(journey))) troubled.push(journey);
    }
  };
  await Promise.all(Array.from({ length: Math.min(6, availableParallelism()) }, work));

  // Retries failed journeys one at a time. One that passes now needs a quiet machine, or waits for the wrong thing.
  const unsteady: string[] = [];
  for (const journey of troubled) if (await attempt(journey)) unsteady.push(journey.name);
  await browser.close();

  if (unsteady.length > 0) console.log(`Unsteady (failed, then passed):\n  ${unsteady.join('\n  ')}`);
  const failed = troubled.length - unsteady.length;
  console.log(`${count - failed} passed, ${failed} failed`);
  process.exit(failed === 0 && count > 0 ? 0 : 1);
}

main().catch((error) => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
