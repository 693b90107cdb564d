// Runs before the packages are installed, so it uses nothing but Node.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const { engines, optionalDependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));

function refuse(reason) {
  console.error(reason);
  process.exit(1);
}

function needNode(oldest) {
  const isOlder = process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0;
  if (isOlder) refuse(`This needs Node ${oldest} or later; here is ${process.version}.`);
}

needNode(engines.node.replace('>=', ''));

const npm = (...args) =>
  spawnSync('npm', args, {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  }).status === 0;

/** npm scripts run on this Node if it exists, and on the machine's own otherwise. */
const node = join(root, 'node_modules/.bin/node');
// npm writes this file when an installation is complete.
const installed = join(root, 'node_modules/.package-lock.json');
const wanted = join(root, 'package-lock.json');
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(wanted).mtimeMs) {
  console.log('Installing packages (a minute the first time) …');
  if (!npm('ci', '--no-audit', '--no-fund', '--loglevel=error')) {
    refuse('The packages could not be installed; npm says why above.');
  }
  rmSync(node, { force: true });
}

// One of the optional packages is a Node for this machine. npm 10 doesn't link it, and newer versions may link one that
// can't run here, such as on Alpine Linux.
if (!existsSync(node)) {
  const runs = (name) => spawnSync(join(root, 'node_modules', name, 'bin/node'), ['--version']).status === 0;
  const found = Object.keys(optionalDependencies).find(runs);
  if (found) npm('rebuild', '--ignore-scripts', '--loglevel=error', found);
  // The tools need a newer Node than the installation.
  else needNode('22.13.0');
}
