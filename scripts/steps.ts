import { checkFileNames } from './fileNames';
import { Failed, run } from './run';

export type Count = { passed: number; failed: number };

export type Step = {
  name: string;
  /** Does the work and returns what it printed. */
  take: () => Promise<string>;
  /** Reads the number of tests out of that, for a step that is more than one test. */
  count?: (output: string) => Count;
};

/** What needs no build and takes seconds. */
export const checks: readonly Step[] = [
  { name: 'Types', take: () => run('tsc', ['-p', '.']) },
  // The phones' engine knows less than a browser.
  {
    name: 'Types of the phones',
    take: () =>
      run('tsc', ['-p', 'tsconfig.phone.json']).catch(({ message }: Failed) => {
        throw new Failed(`${message}\nWhat phones lack, and what to write instead: config/phoneEngine.d.ts`);
      }),
  },
  { name: 'Lint', take: () => run('oxlint', ['--quiet']) },
  { name: 'Format', take: () => run('oxfmt', ['--check']) },
  { name: 'File names', take: checkFileNames },
  { name: 'Import rules', take: () => run('depcruise', ['src', 'sandbox', 'index.ts']) },
  {
    name: 'Generated files',
    take: () => run('graphql-codegen', ['--config', 'config/codegen.mjs', '--check']),
  },
];

/** Takes a step and says how it ended, with its whole output if it failed. */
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

/** Closes with the one line that says it all. */
export function finish(counts: readonly Count[]) {
  const passed = counts.reduce((sum, count) => sum + count.passed, 0);
  const failed = counts.reduce((sum, count) => sum + count.failed, 0);
  console.log(`\n${passed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}
