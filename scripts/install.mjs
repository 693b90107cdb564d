// Runs before anything is installed, so it uses only what Node brings.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

const { engines } = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'));
/**
 * Understands only a plain minimum such as `>=1.2.3`; a range with more parts would spoil the
 * comparison below.
 */
const oldest = engines.node.replace('>=', '');
// `numeric` compares runs of digits as numbers, so 10 comes after 9, which plain text order would
// reverse.
if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
  console.error(`This needs Node ${oldest} or later; here is ${process.version}.`);
  process.exit(1);
}

const root = join(import.meta.dirname, '..');
// npm writes this file when an installation is complete.
const installed = join(root, 'node_modules/.package-lock.json');
const wanted = join(root, 'package-lock.json');
// A lock file changed since the last installation means that the packages may be out of date.
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(wanted).mtimeMs) {
  console.log('Installing packages (a minute the first time) …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  // The status is `null` if npm couldn't start or was stopped by a signal, and that counts as
  // failure too.
  if (status !== 0) {
    console.error('The packages could not be installed; npm says why above.');
    process.exit(1);
  }
}
