import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { run } from '../../../scripts/run';
import type { Visit } from '../support/visit';

/** `address`: a web page to which the screen wants to send a token. `cards`: how many cards send a query each. */
export type Shown = { address?: string; cards?: number };

let script: Promise<string> | undefined;

async function build() {
  const file = join(mkdtempSync(join(tmpdir(), 'probe-')), 'app.js');
  const entry = ['--entry-file', 'tests/journeys/probe/main.tsx', '--bundle-output', file];
  await run('expo', ['export:embed', '--platform', 'web', '--dev', 'false', ...entry]);
  return file;
}

/** Opens the app with a test screen in place of Home. */
export async function openWith({ page, open }: Visit, shown: Shown) {
  script ??= build();
  const path = await script;
  await page.route('**/_expo/static/js/web/index-*.js', (route) =>
    route.fulfill({ path, contentType: 'text/javascript' }),
  );
  await page.addInitScript(`globalThis.shown = ${JSON.stringify(shown)}`);
  await open();
}
