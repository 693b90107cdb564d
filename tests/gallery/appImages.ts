// Makes the app's icons and splash pictures from the logo, after it has changed: npx tsx tests/gallery/appImages.ts
import type { AddressInfo } from 'node:net';
import { chromium } from 'playwright-core';
import { colorsCommon } from '../../src/design-system/tokens/colors';
import { startGallery } from './server';

const purple = colorsCommon.brandPrimaryPurple;
const logo = '0 0 172 82';
const letterQ = '0 0 82 82';

/** `share`: how much of the picture's width the drawing takes. */
const images = [
  { file: 'icon', width: 1024, height: 1024, part: letterQ, share: 0.6, mode: 'dark', background: purple },
  // Android cuts the outer third off, in a shape of the phone's choice.
  { file: 'icon-android', width: 1024, height: 1024, part: letterQ, share: 0.38, mode: 'dark' },
  {
    file: 'favicon',
    width: 64,
    height: 64,
    part: letterQ,
    share: 0.68,
    mode: 'dark',
    background: purple,
    radius: 16,
  },
  { file: 'splash', width: 688, height: 328, part: logo, share: 1, mode: 'light' },
  { file: 'splash-dark', width: 688, height: 328, part: logo, share: 1, mode: 'dark' },
];

async function makeImages() {
  const server = startGallery(0, { once: true });
  const browser = await chromium.launch({ executablePath: '/usr/bin/chromium', args: ['--no-sandbox'] });
  try {
    const page = await browser.newPage();
    for (const { file, width, height, part, share, mode, background = 'none', radius = 0 } of images) {
      const { port } = server.address() as AddressInfo;
      await page.setViewportSize({ width, height });
      await page.goto(`http://localhost:${port}/?section=Illustrations&mode=${mode}`, { timeout: 120_000 });
      const shapes = await page.locator(`svg[viewBox="${logo}"]`).innerHTML();
      await page.setContent(`<body style="margin:0">
        <div style="height:100vh;display:grid;place-items:center;background:${background};border-radius:${radius}px">
        <svg viewBox="${part}" width="${share * 100}%" fill="none">${shapes}</svg>`);
      await page.screenshot({ path: `src/assets/images/${file}.png`, omitBackground: true });
    }
  } finally {
    await browser.close();
    server.close();
  }
}

void makeImages();
