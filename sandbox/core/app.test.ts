/*
 * Checks how the app's files are served through a real server: paths without a file get the app's
 * page, and an unfinished build gets a page that reloads.
 */
import { once } from 'node:events';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { get, type IncomingMessage } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { appFiles } from './app';
import { listen } from './http';
import { createSandbox } from './sandbox';

/**
 * The folder holds just index.html, so a path for any other file tests the fallback.
 */
const folder = mkdtempSync(join(tmpdir(), 'app-'));
writeFileSync(join(folder, 'index.html'), 'The app');

/** Asks for a path by its exact text, which `fetch` would change. */
async function ask(path: string, isBuilt = () => true) {
  // Port 0 lets the system pick a free port, so tests cannot clash over one.
  const { port, close } = await listen(createSandbox(), { port: 0, app: appFiles(folder, isBuilt) });
  const [answer] = (await once(get({ port, path, host: '127.0.0.1' }), 'response')) as [IncomingMessage];
  const page = await text(answer);
  await close();
  return { status: answer.statusCode, page };
}

// %E0%A4%A is a cut-off escape that cannot be decoded.
test.each(['/x/%E0%A4%A', '/bank/%E0%A4%A', '/bills'])('A request for %s returns the app', async (path) => {
  expect(await ask(path)).toEqual({ status: 200, page: 'The app' });
});

test.each(['/', '/bills', '/_expo/app.js'])(
  'During the build, %s returns a page that reloads',
  async (path) => {
    const { status, page } = await ask(path, () => false);
    expect([status, page]).toEqual([503, expect.stringMatching(/http-equiv="refresh".*being built/)]);
  },
);
