import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { exportApp } from './exportApp';
import { checkFirstLoad } from './firstLoad';
import { compileForPhones } from './phoneBytecode';
import { run } from './run';
import { checks, finish, type Step, takeStep } from './steps';
import { buildWeb } from './webBuild';

const bundles = mkdtempSync(join(tmpdir(), 'bundles-'));
const numberBefore = (word: string, line = '') => Number(line.match(`(\\d+) ${word}`)?.[1] ?? 0);
/** Reads "3 failed, 40 passed", in whichever order, from the lines that look so. */
const countIn = (line: RegExp) => (output: string) => {
  const lines = output.match(line) ?? [];
  const sum = (word: string) => lines.reduce((total, one) => total + numberBefore(word, one), 0);
  return { passed: sum('passed'), failed: sum('failed') };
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
      // The engine's compiler makes short names needless, in a release too.
      take: () => exportApp(os, folder, '--no-minify', '--no-bytecode'),
    },
    {
      name: `${name}, every tab and link`,
      take: () => run('tsx', ['tests/phones/run.ts', os, bundle()]),
      count: countIn(/^\d+ passed, \d+ failed$/gm),
    },
    { name: `${name} bytecode`, take: () => compileForPhones(bundle()) },
  ];
};

/** Ends at the first step that fails, since the others of the list need it. */
async function takeInTurn(steps: readonly Step[]) {
  const results = [];
  for (const step of steps) {
    const result = await takeStep(step);
    results.push(result);
    if (result.failed > 0) break;
  }
  return results;
}

const unitTests: Step = {
  name: 'Unit and screen tests',
  take: () => run('jest', ['--ci', '--silent', '--maxWorkers=75%']),
  count: countIn(/^Tests: .*$/gm),
};
const browserBuild: Step = {
  name: 'Browser build',
  take: async () => {
    await Promise.all([buildWeb(), run('tsx', ['tests/journeys/support/install.ts'])]);
    return checkFirstLoad();
  },
};
const browserJourneys: Step = {
  name: 'Journeys in a browser',
  take: () => run('tsx', ['tests/journeys/support/run.ts']),
  count: countIn(/^\d+ passed, \d+ failed$/gm),
};

async function main() {
  const results = await Promise.all(checks.map(takeStep));
  // The tests and the browser would each use the whole machine. What phones get keeps one core busy meanwhile.
  const [tests, build, ...phones] = await Promise.all([
    takeInTurn([unitTests]),
    takeInTurn([browserBuild]),
    takeInTurn(phoneSteps('android', 'Android')).then(async (android) => [
      ...android,
      ...(await takeInTurn(phoneSteps('ios', 'iOS'))),
    ]),
  ]);
  results.push(...tests, ...build, ...phones.flat());
  if (build.every(({ failed }) => failed === 0)) results.push(await takeStep(browserJourneys));
  rmSync(bundles, { recursive: true });
  finish(results);
}

void main();
