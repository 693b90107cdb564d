import { checkClockReads } from './clockReads';
import { checkFileNames } from './fileNames';
import { Failed, run } from './run';

export type Count = { passed: number; failed: number };

export type Step = {
  name: string;
  /** Does the work and returns what it printed. */
  take: () => Promise<string>;
  /** Reads the numbers of tests from that output. Without it, the step counts as one test. */
  count?: (output: string) => Count;
};

const advise = (advice: string) => (failure: Error) => {
  throw new Failed(`${failure.message}\n${advice}`);
};

/** Checks that need no build and take seconds. */
export const checks: readonly Step[] = [
  { name: 'Types', take: () => run('tsc', ['-p', '.']) },
  // The phones' JavaScript engine lacks features that browsers have.
  {
    name: 'Types of the phones',
    take: () =>
      run('tsc', ['-p', 'tsconfig.phone.json']).catch(
        advise('config/phoneEngine.d.ts lists what phones lack, and what to write instead.'),
      ),
  },
  { name: 'Lint', take: () => run('oxlint', ['--quiet']) },
  {
    name: 'Format',
    take: () =>
      run('oxfmt', ['--check']).catch(({ message }: Failed) => {
        throw new Failed(`${message}\n"npm run format" mends this.`);
      }),
  },
  { name: 'File names', take: checkFileNames },
  { name: "The phone's clock", take: checkClockReads },
  { name: 'Import rules', take: () => run('depcruise', ['src', 'sandbox', 'index.ts']) },
  {
    name: 'Generated files',
    take: () =>
      run('graphql-codegen', ['--config', 'config/codegen.mjs', '--check']).catch(
        advise('After a change to a .graphql file, run `npm run codegen`.'),
      ),
  },
];

/** Runs a step and prints how it ended, with its whole output if it failed. */
export async function takeStep({ name, take, count }: Step): Promise<Count> {
  const start = Date.now();
  const say = (mark: string, details = '') =>
    console.log(`${mark} ${name} (${details}${((Date.now() - start) / 1000).toFixed(1)} s)`);
  try {
    const output = await take();
    const result = count ? count(output) : { passed: 1, failed: 0 };
    say('✓', count && `${result.passed} tests, `);
    return result;
  } catch (error) {
    const output = error instanceof Failed ? error.message : String(error);
    say('✗');
    console.log(output.replaceAll(/^/gm, '    '));
    const { passed, failed } = count ? count(output) : { passed: 0, failed: 1 };
    return { passed, failed: Math.max(1, failed) };
  }
}

/** Prints the totals and sets the exit code. */
export function finish(counts: readonly Count[]) {
  const passed = counts.reduce((sum, count) => sum + count.passed, 0);
  const failed = counts.reduce((sum, count) => sum + count.failed, 0);
  console.log(`\n${passed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}
