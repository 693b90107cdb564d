import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { exportApp } from './exportApp';
import { checkFirstLoad } from './firstLoad';
import { compileForPhones } from './phoneBytecode';
import { run } from './run';
import { checks, type Count, finish, type Step, takeStep } from './steps';
import { buildWeb } from './webBuild';

const bundles = mkdtempSync(join(tmpdir(), 'bundles-'));
const numberBefore = (word: string, line = '') => Number(line.match(`(\\d+) ${word}`)?.[1] ?? 0);
/** Adds up "3 failed, 40 passed", in either order, over the lines that match. */
const countIn = (line: RegExp) => (output: string) => {
  const lines = output.match(line) ?? [];
  const sum = (word: string) => lines.reduce((total, one) => total + numberBefore(word, one), 0);
  return { passed: sum('passed'), failed: sum('failed') };
};

/** The bundle of one phone, and its two trials: a way through the whole app, and the compilation to bytecode. */
function phone(os: 'android' | 'ios', name: string) {
  const folder = join(bundles, os);
  const code = () => {
    const scripts = join(folder, '_expo/static/js', os);
    return join(
      scripts,
      readdirSync(scripts).find((file) => file.endsWith('.js'))!,
    );
  };
  const bundle: Step = {
    name: `${name} bundle`,
    // The bytecode compiler makes minifying needless, also in a release.
    take: () => exportApp(os, folder, '--no-minify', '--no-bytecode'),
  };
  const trials: readonly Step[] = [
    {
      name: `${name}, every tab and link`,
      take: () => run('tsx', ['tests/phones/run.ts', os, code()]),
      count: countIn(/^\d+ passed, \d+ failed$/gm),
    },
    { name: `${name} bytecode`, take: () => compileForPhones(code()) },
  ];
  return { bundle, trials };
}

/** Bundles for one phone after the other, while the last bundle is being tried. */
async function takePhones() {
  const results: Promise<readonly Count[]>[] = [];
  for (const { bundle, trials } of [phone('android', 'Android'), phone('ios', 'iOS')]) {
    const bundled = await takeStep(bundle);
    results.push(Promise.all([bundled, ...(bundled.failed > 0 ? [] : trials.map(takeStep))]));
  }
  return (await Promise.all(results)).flat();
}

const unitTests: Step = {
  name: 'Unit and screen tests',
  // If one fault fails every file, each test waits for its time limit, and the run would take hours.
  take: () => run('jest', ['--ci', '--silent', '--maxWorkers=75%', '--bail=20']),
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
  async take() {
    const output = await run('tsx', ['tests/journeys/support/run.ts']);
    // Journeys that passed only at their second attempt.
    const [unsteady] = /^Unsteady[^]*(?=\n\d+ passed)/m.exec(output) ?? [];
    if (unsteady) console.log(unsteady);
    return output;
  },
  count: countIn(/^\d+ passed, \d+ failed$/gm),
};

async function main() {
  const results = await Promise.all(checks.map(takeStep));
  // The journeys come last: they and the unit tests would each use the whole machine.
  const [tests, build, phones] = await Promise.all([
    takeStep(unitTests),
    takeStep(browserBuild),
    takePhones(),
  ]);
  results.push(tests, build, ...phones);
  if (build.failed === 0) results.push(await takeStep(browserJourneys));
  rmSync(bundles, { recursive: true });
  finish(results);
}

void main();
