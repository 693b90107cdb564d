// Takes pictures of screens, light and dark, in the browser build:
// npx tsx tests/journeys/support/pictures.ts FOLDER [--customer=Alex] [--width=390] [--type=2] STEPS ...
// A step is a link (/settings/app), a test id (#more-button), a text to press, or "name=" to take a picture there.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { appFiles } from '../../../sandbox/core/app';
import { listen } from '../../../sandbox/core/http';
import { createSandbox } from '../../../sandbox/core/sandbox';
import { buildWeb, webFolder } from '../../../scripts/webBuild';
import { launchChromium } from './chromium';
import { enlargeType } from './largeType';
import { startVisit, type Visit } from './visit';

const options = new Map<string, string>();
const words = process.argv.slice(2).filter((word) => {
  const [, name, value] = /^--(\w+)=(.*)$/.exec(word) ?? [];
  if (name) options.set(name, value!);
  return !name;
});
const [folder, ...steps] = words;

async function take(visit: Visit, step: string, mode: string) {
  const { page } = visit;
  if (step.endsWith('=')) {
    await visit.settled();
    await enlargeType(visit, Number(options.get('type') ?? 1));
    await page.screenshot({ path: join(folder!, `${step.slice(0, -1)}-${mode}.png`) });
  } else if (step.startsWith('/')) {
    await visit.phone((phone, link) => phone.emit('link', link), `qv:/${step}`);
    await visit.settled();
  } else if (step.startsWith('#')) {
    const [id, value] = step.slice(1).split(':');
    if (value === undefined) await visit.tap(id!);
    else await visit.element(id!).fill(value);
  } else await visit.text(step).click();
}

async function main() {
  if (!folder) throw new Error('Name the folder for the pictures.');
  mkdirSync(folder, { recursive: true });
  await buildWeb();
  const browser = await launchChromium();
  const width = Number(options.get('width') ?? 390);
  for (const mode of ['light', 'dark'] as const) {
    const sandbox = createSandbox();
    const server = await listen(sandbox, { port: 0, app: appFiles(webFolder) });
    const viewport = { width, height: Number(options.get('height') ?? 844) };
    const context = await browser.newContext({ viewport, locale: 'en-GB', colorScheme: mode });
    context.setDefaultTimeout(10_000);
    const visit = await startVisit(context, sandbox, `http://localhost:${server.port}`);
    await visit.logIn(options.get('customer'));
    for (const step of steps) {
      await take(visit, step, mode).catch(async (error) => {
        console.error(`${mode}, ${step}: ${String(error).split('\n')[0]}`);
        await visit.page.screenshot({ path: join(folder, `failed-${mode}.png`) });
      });
    }
    for (const error of visit.errors) console.error(`page: ${error.slice(0, 300)}`);
    await context.close();
    await server.close();
  }
  await browser.close();
}

void main();
