import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createContext, runInContext } from 'node:vm';
import { compileForPhones } from '../scripts/phoneBytecode';
import { run } from '../scripts/run';

const folder = mkdtempSync(join(tmpdir(), 'release-'));
afterAll(() => rmSync(folder, { recursive: true }));

const bundle = join(folder, 'app.js');
const map = `${bundle}.map`;

/** Builds a release as Gradle and Xcode do, with one module. Returns what the build printed. */
async function build(settings: Record<string, string>, entry = 'src/core/buildSettings.ts') {
  const options = ['--platform', 'ios', '--dev', 'false', '--entry-file', entry, '--max-workers', '1'];
  return run(
    'expo',
    ['export:embed', ...options, '--bundle-output', bundle, '--sourcemap-output', map],
    settings,
  );
}

test('A release has its own settings, and not those of an earlier build', async () => {
  await build({ EXPO_PUBLIC_SERVER: 'https://first.example' });
  await build({ EXPO_PUBLIC_SERVER: 'https://second.example' });
  const second = readFileSync(bundle, 'utf8');
  expect(second).toContain('https://second.example');
  expect(second).not.toContain('https://first.example');
}, 120_000);

const server = { EXPO_PUBLIC_SERVER: 'https://a.example' };

test.each([
  ['no server', {}, 'https'],
  ['a server without https', { EXPO_PUBLIC_SERVER: 'http://api.example' }, 'https'],
  ['a page without https', { ...server, EXPO_PUBLIC_TOP_UP: 'http://b.example' }, 'https'],
  ['the links of test builds', { ...server, EXPO_PUBLIC_TEST_BUILD: '1' }, 'test build'],
])(
  'A release is refused with %s',
  async (_, settings, reason) => {
    await expect(build(settings)).rejects.toThrow(reason);
  },
  120_000,
);

const readMap = (path: string) => JSON.parse(readFileSync(path, 'utf8'));

test('A crash leads to the line of our source, by the map with the id of its bundle', async () => {
  const printed = await build({ ...server, SENTRY_AUTH_TOKEN: '' }, 'tests/support/crash.ts');
  expect(printed).toMatch(/reports of this release won't be readable without .*SENTRY_AUTH_TOKEN/);

  const phone = createContext({});
  let stack = '';
  try {
    runInContext(readFileSync(bundle, 'utf8'), phone, { filename: 'app.js' });
  } catch (error) {
    ({ stack } = error as { stack: string });
  }
  const [line, column] = /app\.js:(\d+):(\d+)/
    .exec(stack)!
    .slice(1)
    .map((text) => Number(text) - 1);
  expect(Object.values(runInContext('_sentryDebugIds', phone))).toEqual([readMap(map).debugId]);
  const lineOfCrash = { originalSource: '/tests/support/crash.ts', originalLine: 3 };
  expect(new SourceMap(readMap(map)).findEntry(line!, column!)).toMatchObject(lineOfCrash);

  // Phones report a place in the bytecode. Gradle and Xcode join its map with the bundle's in this way.
  await compileForPhones(bundle);
  const joined = join(folder, 'joined.map');
  await run('../react-native/scripts/compose-source-maps.js', [map, `${bundle}.hbc.map`, '-o', joined]);
  const bytecode = new SourceMap(readMap(`${bundle}.hbc.map`));
  const size = readFileSync(`${bundle}.hbc`).length;
  const place = Array.from({ length: size }, (_, at) => at).find((at) => {
    const entry = bytecode.findEntry(0, at);
    // The two engines point to the dot and to the name behind it.
    return 'originalLine' in entry && entry.originalLine === line && entry.originalColumn === column! - 1;
  });
  expect(new SourceMap(readMap(joined)).findEntry(0, place!)).toMatchObject(lineOfCrash);
}, 120_000);
