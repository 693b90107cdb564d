import { statSync } from 'node:fs';
import { join } from 'node:path';
import { createSandbox } from '../../sandbox/core/sandbox';
import { compileForPhones } from '../../scripts/phoneBytecode';
import { run } from '../../scripts/run';
import { startPhone } from '../phones/phone';

/** Counts the modules that an app loads before its first text, and the bytes of its bytecode. */
export async function measureOnPhone(entry: string, text: string, folder: string) {
  const bundle = join(folder, `${entry.replaceAll('/', '-')}.js`);
  const options = ['--platform', 'android', '--dev', 'false', '--minify', 'true'];
  const files = ['--entry-file', entry, '--bundle-output', bundle];
  // A release needs an https address. The sandbox handles the requests to any address.
  const server = { EXPO_PUBLIC_SERVER: 'https://sandbox.example' };
  await run('expo', ['export:embed', ...options, ...files], server);
  await compileForPhones(bundle);
  const phone = startPhone(bundle, 'android', createSandbox());
  await phone.see(text);
  return { modules: phone.countModules(), bytes: statSync(`${bundle}.hbc`).size };
}
