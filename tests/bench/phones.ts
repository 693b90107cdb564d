import { statSync } from 'node:fs';
import { join } from 'node:path';
import { createSandbox } from '../../sandbox/core/sandbox';
import { compileForPhones } from '../../scripts/phoneBytecode';
import { run } from '../../scripts/run';
import { logIn } from '../phones/logIn';
import { startPhone } from '../phones/phone';
import { prepareStart } from './engine';

const STARTS = 15;

const EMPTY = 'Empty';
const LOGIN = 'Log in with password';
const HOME = 'Payments';

/** Builds an app as phones get it, and starts it in Node. */
async function startOnPhone(entry: string, text: string, folder: string) {
  const bundle = join(folder, `${entry.replaceAll('/', '-')}.js`);
  const options = ['--platform', 'android', '--dev', 'false', '--minify', 'true'];
  const files = ['--entry-file', entry, '--bundle-output', bundle];
  // A release needs an https address. The sandbox handles the requests to any address.
  const server = { EXPO_PUBLIC_SERVER: 'https://sandbox.example/servers' };
  await run('expo', ['export:embed', ...options, ...files], server);
  await compileForPhones(bundle);
  const sandbox = createSandbox();
  const phone = startPhone(bundle, 'android', sandbox);
  await phone.see(text);
  return { bundle, phone, sandbox, size: statSync(`${bundle}.hbc`).size };
}

type Start = () => Promise<number>;

/** Runs the starts by turns, so that a busy machine slows all of them. Returns the median of each. */
async function time(starts: readonly Start[]) {
  const times = starts.map(() => [] as number[]);
  for (let turn = 0; turn < STARTS; turn += 1)
    for (const [index, start] of starts.entries()) times[index]!.push(await start());
  return times.map((all) => all.toSorted((a, b) => a - b)[STARTS >> 1]!);
}

/** Measures an empty app and this one: the modules before the first text, the bytecode, and the times in the engine. */
export async function compareOnPhone(folder: string) {
  const empty = await startOnPhone('tests/bench/emptyApp.tsx', EMPTY, folder);
  const app = await startOnPhone('index.ts', LOGIN, folder);
  await logIn(app.phone, app.sandbox);

  const engine = process.env.HERMES;
  const times =
    engine &&
    (await time([
      await prepareStart(engine, empty.bundle, EMPTY),
      await prepareStart(engine, app.bundle, LOGIN),
      await prepareStart(engine, app.bundle, HOME, app.phone.storage),
    ]));
  return {
    modules: { empty: empty.phone.needsOf(EMPTY)!.modules, app: app.phone.needsOf(LOGIN)!.modules },
    bytes: { empty: empty.size, app: app.size },
    /** Undefined without the phones' engine. */
    times: times && { empty: times[0]!, login: times[1]!, home: times[2]! },
  };
}
