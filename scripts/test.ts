import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join } from 'node:path';
import { checkFirstLoad } from './firstLoad';
import { compileForPhones } from './phoneBytecode';
import { run } from './run';
import { checks, finish, type Step, takeStep } from './steps';
import { buildWeb } from './webBuild';

const bundles = mkdtempSync(join(tmpdir(), 'bundles-'));
const numberBefore = (word: string, line = '') => Number(line.match(`(\\d+) ${word}`)?.[1] ?? 0);
/** Reads "3 failed, 40 passed", in whichever order, from the last line that looks so. */
const countIn = (line: RegExp) => (output: string) => {
  const last = output.match(line)?.at(-1);
  return { passed: numberBefore('passed', last), failed: numberBefore('failed', last) };
};

/** What a phone gets, taken through the app in one step and made into the engine's own code in the next. */
const phoneSteps = (os: 'android' | 'ios', name: string): readonly Step[] => {
  const folder = join(bundles, os);
  const bundle = () => {
    const code = join(folder, '_expo/static/js', os);
    return join(
      code,
      readdirSync(code).find((file) => file.endsWith('.js'))!,
    );
  };
  return [
    {
      name: `${name} bundle`,
      take: () => run('expo', ['export', '--platform', os, '--no-bytecode', '--output-dir', folder]),
    },
    {
      name: `${name}, every tab and link`,
      take: () => run('tsx', ['tests/phones/run.ts', os, bundle()]),
      count: countIn(/^\d+ passed, \d+ failed$/gm),
    },
    { name: `${name} bytecode`, take: () => compileForPhones(bundle()) },
  ];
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
  phoneSteps('android', 'Android'),
  phoneSteps('ios', 'iOS'),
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
