import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { Failed } from './run';
import { webFolder } from './webBuild';

const LIMIT = 1_000_000;

/** Limits the JavaScript that the page loads before it shows anything. One wrong import can double it unnoticed. */
export function checkFirstLoad() {
  const page = readFileSync(join(webFolder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => join(webFolder, path!));
  const bytes = scripts.reduce((sum, script) => sum + statSync(script).size, 0);
  const weight = `The landing screen loads ${Math.round(bytes / 1000)} kB of JavaScript`;
  if (bytes <= LIMIT) return weight;
  throw new Failed(
    `${weight}, more than ${LIMIT / 1000} kB. Find the newest import that this screen doesn't need, and load it with import().`,
  );
}
