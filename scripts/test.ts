import { mkdtempSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { checkFirstLoad } from './firstLoad';
import { run } from './run';
import { checks, finish, type Step, takeStep } from './steps';
import { buildWeb } from './webBuild';

const bundles = mkdtempSync(join(tmpdir(), 'bundles-'));
const phoneBundle = (name: string, platform: string): Step => ({
  name,
  take: () => run('expo', ['export', '--platform', platform, '--output-dir', join(bundles, platform)]),
});

const numberBefore = (word: string, line = '') => Number(line.match(`(\\d+) ${word}`)?.[1] ?? 0);
/** Reads "3 failed, 40 passed", in whichever order, from the last line that looks so. */
const countIn = (line: RegExp) => (output: string) => {
  const last = output.match(line)?.at(-1);
  return { passed: numberBefore('passed', last), failed: numberBefore('failed', last) };
};

/** Each takes several cores for a while, the longest first. Those of one list need the one before. */
const builds: readonly (readonly Step[])[] = [
  [
    { name: 'Browser build', take: () => buildWeb().then(checkFirstLoad) },
    {
      name: 'Journeys in a browser',
      take: () => run('tsx', ['tests/journeys/support/run.ts']),
      count: countIn(/^\d+ passed, \d+ failed$/gm),
    },
  ],
  [
    {
      name: 'Unit and screen tests',
      take: () => run('jest', ['--ci', '--silent', '--maxWorkers=50%']),
      count: countIn(/^Tests: .*$/gm),
    },
  ],
  [phoneBundle('Android bundle', 'android')],
  [phoneBundle('iOS bundle', 'ios')],
];

async function main() {
  const results = await Promise.all(checks.map(takeStep));
  const queue = [...builds];
  const work = async () => {
    for (let steps = queue.shift(); steps; steps = queue.shift()) {
      for (const step of steps) {
        const result = await takeStep(step);
        results.push(result);
        if (result.failed > 0) break;
      }
    }
  };
  await Promise.all(Array.from({ length: Math.ceil(availableParallelism() / 4) }, work));
  rmSync(bundles, { recursive: true });
  finish(results);
}

void main();
