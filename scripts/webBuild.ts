import { createHash } from 'node:crypto';
import { existsSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { exportApp } from './exportApp';

const root = join(__dirname, '..');
const SOURCES = [
  'index.ts',
  'src',
  'public',
  'config',
  'app.config.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
];

const filesIn = (path: string): string[] => {
  if (!existsSync(path)) return [];
  try {
    return readdirSync(path)
      .toSorted()
      .flatMap((name) => filesIn(join(path, name)));
  } catch {
    return [path];
  }
};

function fingerprint() {
  const hash = createHash('sha256');
  for (const file of SOURCES.flatMap((source) => filesIn(join(root, source)))) {
    hash.update(file.slice(root.length)).update(readFileSync(file));
  }
  for (const [name, value] of Object.entries(process.env).toSorted()) {
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex');
}

/** The folder of the browser build. APP_DIST separates builds that share a work tree. */
export const webFolder = process.env.APP_DIST ?? join(root, 'dist');

/** Builds the app for the browser, unless the last build was of the same sources. */
export async function buildWeb() {
  const stamp = join(webFolder, '.built-from');
  const wanted = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Building the app for the browser (half a minute the first time) …');
  await exportApp('web', webFolder);
  writeFileSync(stamp, wanted);
}
