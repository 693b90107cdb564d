// Runs a phone's bundle in the phones' own engine, without a phone: the native side is that of `tests/phones`.
import { execFile } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import record from '../../src/core/record.json';
import { NATIVE_SIDE, type Storage } from '../phones/phone';

const runFile = promisify(execFile);

const read = (name: string) => readFileSync(join(__dirname, name), 'utf8');

/** Compiles a start of the app. Returns a function that runs it, and gives the milliseconds until a text is drawn. */
export async function prepareStart(engine: string, bundle: string, text: string, storage?: Storage) {
  const kept = {
    disk: [...(storage?.disk ?? [])].map(([id, { key, entries }]) => [id, key, [...entries]]),
    keychain: [...(storage?.keychain ?? [])],
  };
  const nativeSide = NATIVE_SIDE.map((name) => {
    const source = read(`../phones/native/${name}.js`);
    return `(() => { const module = {}; ${source}\nreturn module.exports; })()(globalThis, benchHost, benchPhone);`;
  });
  const program = [
    `var benchText = ${JSON.stringify(text)}, benchKept = ${JSON.stringify(kept)};`,
    read('engineHost.js'),
    ...nativeSide,
    'var benchStart = Date.now();',
    readFileSync(bundle, 'utf8'),
    `benchPhone.call('AppRegistry', 'runApplication', '${record.name}', { rootTag: 1, initialProps: {}, fabric: true });`,
  ];
  const file = `${bundle}.${storage ? 'restart' : 'start'}`;
  writeFileSync(`${file}.js`, program.join('\n'));
  await runFile(engine, ['-w', '-O', '-emit-binary', '-out', `${file}.hbc`, `${file}.js`]);
  return async () => {
    // The engine ends with an error, since the program stops it.
    const { stdout } = await runFile(engine, ['-b', `${file}.hbc`]).catch((error) => error);
    const [, ms] = /^shown after (\d+)$/m.exec(stdout) ?? [];
    if (!ms) throw new Error(`"${text}" never came in the phones' engine:\n${stdout.slice(-2000)}`);
    return Number(ms);
  };
}
