import { statSync } from 'node:fs';
import { join } from 'node:path';
import { Failed, run } from './run';

const FOLDERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin',
  linux: 'linux64-bin',
  win32: 'win64-bin',
};

/** Megabytes. A phone loads them at each start. */
const LIMIT = 8;

/** Compiles a bundle and its source map as releases do, and fails if the bytecode is too large. */
export async function compileForPhones(bundle: string) {
  const compiler = join('../hermes-compiler/hermesc', FOLDERS[process.platform] ?? '', 'hermesc');
  const output = `${bundle}.hbc`;
  await run(compiler, ['-w', '-O', '-emit-binary', '-output-source-map', '-out', output, bundle]);
  const size = statSync(output).size / 1e6;
  const weight = `The phones load ${size.toFixed(1)} MB of bytecode`;
  if (size <= LIMIT) return weight;
  throw new Failed(`${weight}, more than ${LIMIT} MB. Look for a new large import.`);
}
