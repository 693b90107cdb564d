import { statSync } from 'node:fs';
import { join } from 'node:path';
import { createSandbox } from '../../sandbox/core/sandbox';
import { compileForPhones } from '../../scripts/phoneBytecode';
import { run } from '../../scripts/run';
import { startPhone } from '../phones/phone';

/** What a phone has to bring in before the first text of an app, and how much it loads of it in all. */
export async function measureOnPhone(entry: string, text: string, folder: string) {
  const bundle = join(folder, `${entry.replaceAll('/', '-')}.js`);
  const options = ['--platform', 'android', '--dev', 'false', '--minify', 'true'];
  const files = ['--entry-file', entry, '--bundle-output', bundle];
  // A release asks for a safe server. The sandbox answers for each.
  const server = { EXPO_PUBLIC_SERVER: 'https://sandbox.example' };
  await run('expo', ['export:embed', ...options, ...files], server);
  await compileForPhones(bundle);
  const phone = startPhone(bundle, 'android', createSandbox());
  await phone.see(text);
  return { modules: phone.countModules(), bytes: statSync(`${bundle}.hbc`).size };
}
