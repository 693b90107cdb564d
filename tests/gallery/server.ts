/*
 * Builds the gallery with Expo into a temporary folder and serves it from there. Opening the page
 * at `/` checks for changes and builds if needed before the HTML is sent, so the script it loads
 * is already up to date. Other paths are looked up as files in that folder. The build time and the
 * promise of the running build are shared by all requests to one server.
 */
import { execFile } from 'node:child_process';
import { createReadStream, mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';

/**
 * The script stands after the root element, so that element exists when the script runs.
 */
const PAGE = `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Gallery</title>
<style>html,body,#root{height:100%;margin:0}#root{display:flex;flex-direction:column}</style>
<div id="root"></div>
<script src="/gallery.js"></script>`;

const TYPES: Record<string, string> = {
  '.js': 'text/javascript',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
};

async function build(folder: string) {
  const options = ['--platform', 'web', '--entry-file', 'tests/gallery/app/main.tsx'];
  // The bundle's name must match the script address in PAGE. Assets go to the same folder, so the
  // one file lookup below finds them too.
  const output = ['--bundle-output', join(folder, 'gallery.js'), '--assets-dest', folder];
  // A failed command rejects, and its message ends up as the text of the 500 answer. The large
  // maxBuffer is needed because execFile kills a command that prints more than its limit.
  await promisify(execFile)('npx', ['expo', 'export:embed', ...options, ...output], {
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    maxBuffer: 1e8,
  });
}

/**
 * Folders are listed too, so deleting a file counts as a change through its folder's own time. A
 * file that vanishes between listing and reading counts as 0 and doesn't throw.
 */
const newestChange = () =>
  Math.max(
    ...readdirSync('src', { recursive: true }).map(
      (file) => statSync(join('src', `${file}`), { throwIfNoEntry: false })?.mtimeMs ?? 0,
    ),
  );

/** Serves the design system's gallery, built afresh when a page is opened after a change, or only once. */
export function startGallery(port: number, { once = false } = {}) {
  const folder = mkdtempSync(join(tmpdir(), 'gallery-'));
  // Exit handlers can't wait for asynchronous work, so the removal has to be synchronous.
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  let builtAt = 0;
  // The tail of a chain of builds. A new one is attached to both outcomes of the last, so builds
  // never overlap in the folder, and one failure doesn't block the next try.
  let building = Promise.resolve();

  async function buildIfChanged() {
    const changedAt = newestChange();
    // With a build from time 1000, a newest change at 1000 returns here and one at 2000 builds
    // again, unless `once` is set. The test of builtAt lets the first build through, as it is
    // still 0 then.
    if (changedAt <= builtAt || (once && builtAt)) return;
    await build(folder);
    // Set only after success, so a failed build is tried again at the next visit. It takes the
    // time read before the build, so a file saved during the build still counts as newer.
    builtAt = changedAt;
  }

  return createServer(async ({ url = '/', headers }, response) => {
    const { pathname } = new URL(url, 'http://localhost');
    const file = join(folder, decodeURIComponent(pathname));
    if (pathname === '/') {
      try {
        // The frame inside the gallery shows the existing build. Only the page itself starts a new one.
        if (headers['sec-fetch-dest'] !== 'iframe') building = building.then(buildIfChanged, buildIfChanged);
        // A request from the frame waits here as well, so it gets no page while a build is half
        // written.
        await building;
        response.setHeader('content-type', 'text/html').end(PAGE);
      } catch (error) {
        response.writeHead(500, { 'content-type': 'text/plain' }).end(`${error}`);
      }
    } else if (file.startsWith(folder) && statSync(file, { throwIfNoEntry: false })?.isFile()) {
      // An ending that TYPES doesn't list, such as that of a font or a PNG, is sent as plain
      // bytes.
      response.setHeader('content-type', TYPES[extname(file)] ?? 'application/octet-stream');
      createReadStream(file).pipe(response);
    } else {
      response.writeHead(404).end();
    }
  }).listen(port, 'localhost');
}
