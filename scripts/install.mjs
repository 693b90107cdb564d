// Runs before anything is installed, so it uses only what Node brings.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';

const [major, minor] = process.versions.node.split('.').map(Number);

function refuse(reason) {
  console.error(reason);
  process.exit(1);
}

function needNode(wantedMajor, wantedMinor) {
  if (major > wantedMajor || (major === wantedMajor && minor >= wantedMinor)) return;
  refuse(`This needs Node ${wantedMajor}.${wantedMinor} or later; here is ${process.version}.`);
}

needNode(20, 19);

const root = join(import.meta.dirname, '..');
const npm = (...args) =>
  spawnSync('npm', args, {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  }).status === 0;

/** npm scripts find a Node here before the machine's own. */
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

// One of the packages is a Node for this machine. npm 10 forgets to link it, and newer versions also link one that
// can't run here, such as on Alpine Linux.
if (!existsSync(node)) {
  const { optionalDependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const runs = (name) => spawnSync(join(root, 'node_modules', name, 'bin/node'), ['--version']).status === 0;
  const found = Object.keys(optionalDependencies).find(runs);
  if (found) npm('rebuild', '--ignore-scripts', '--loglevel=error', found);
  else needNode(22, 13);
}
