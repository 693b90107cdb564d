// Takes a picture of every section, light and dark, on two phones:
// npx tsx tests/gallery/pictures.ts FOLDER [SECTION ...]
import { mkdirSync, readdirSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { launchChromium } from '../journeys/support/chromium';
import { startGallery } from './server';

async function takePictures(folder: string, chosen: string[]) {
  mkdirSync(folder, { recursive: true });
  // The path is relative, so the script has to run from the repository's root. A file's name
  // without `.tsx` is the section's name in the address.
  const files = readdirSync('tests/gallery/app/sections');
  const sections = chosen.length ? chosen : files.map((file) => file.replace(/\.tsx$/, ''));

  // Port 0 lets the system pick a free port, so this can run beside an open gallery. With `once`,
  // the pictures all come from the same build, even if a source file changes meanwhile.
  const server = startGallery(0, { once: true });
  const browser = await launchChromium();
  try {
    // Read after the browser has started, since address() gives null until the server is
    // listening.
    const { port } = server.address() as AddressInfo;
    // Doubles the pixels: a page 390 wide gives a picture 780 wide.
    const page = await browser.newPage({ deviceScaleFactor: 2 });
    page.on('pageerror', (error) => console.error(`${page.url()}: ${error.message}`));
    // Makes four pictures of a section, for example `Fonts-light-390.png`, `Fonts-light-320.png`
    // and the same two in dark.
    for (const section of sections) {
      for (const mode of ['light', 'dark']) {
        for (const width of [390, 320]) {
          await page.setViewportSize({ width, height: 844 });
          const address = `http://localhost:${port}/?section=${section}&mode=${mode}`;
          // The first visit waits for the whole build, hence the long timeout.
          await page.goto(address, { timeout: 120_000 });
          // Without this wait a picture could show the fallback font.
          await page.evaluate(() => document.fonts.ready);
          await page.screenshot({ path: join(folder, `${section}-${mode}-${width}.png`), fullPage: true });
        }
      }
    }
  } finally {
    // Runs after a failure too; an open browser or server would keep the process alive.
    await browser.close();
    server.close();
  }
}

const [folder, ...chosen] = process.argv.slice(2);
if (!folder) throw new Error('Name the folder for the pictures.');
void takePictures(folder, chosen);
