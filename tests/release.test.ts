import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from '../scripts/run';

const folder = mkdtempSync(join(tmpdir(), 'release-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** Builds a release as Gradle and Xcode do, with the settings as its only module. */
async function build(settings: Record<string, string>) {
  const bundle = join(folder, 'app.js');
  const options = [
    '--platform',
    'ios',
    '--dev',
    'false',
    '--entry-file',
    'src/core/buildSettings.ts',
    '--max-workers',
    '1',
  ];
  await run('expo', ['export:embed', ...options, '--bundle-output', bundle], settings);
  return readFileSync(bundle, 'utf8');
}

test('A release has its own settings, and not those of an earlier build', async () => {
  await build({ EXPO_PUBLIC_SERVER: 'https://first.example' });
  const second = await build({ EXPO_PUBLIC_SERVER: 'https://second.example' });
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
