import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { Failed } from './run';

const root = join(__dirname, '..');
const NOT_SOURCE = /^(node_modules|dist|android|ios|\..*)$/;

/** The path as imports write it. */
const withoutEnding = (path: string) => path.replace(/(\.(web|native|android|ios))?\.[cm]?[jt]sx?$/, '');

/** Refuses names that differ only in upper and lower case: on a Mac, `./Card` also finds `card.ts`. */
export async function checkFileNames() {
  const folders = readdirSync(root, { withFileTypes: true })
    .filter((entry) => entry.isDirectory() && !NOT_SOURCE.test(entry.name))
    .map(({ name }) => name);
  const paths = folders.flatMap((folder) => [
    folder,
    ...readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).map((path) =>
      join(folder, path),
    ),
  ]);
  const known = new Map<string, string>();
  const pairs = paths.flatMap((path) => {
    const key = withoutEnding(path).toLowerCase();
    const other = known.get(key) ?? path;
    known.set(key, other);
    return withoutEnding(other) === withoutEnding(path) ? [] : `${other} and ${path}`;
  });
  if (pairs.length === 0) return '';
  throw new Failed(['A Mac takes these names for the same one:', ...pairs].join('\n'));
}
