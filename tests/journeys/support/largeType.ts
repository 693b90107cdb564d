import type { Page } from 'playwright-core';

/**
 * Draws the page's texts in a multiple of their size, as phones do for those who ask for it. Browsers have no such
 * setting. Texts that the app keeps small (`maxFontSizeMultiplier`) grow here all the same.
 */
export async function enlargeType(page: Page, times: number) {
  if (times === 1) return;
  await page.evaluate((factor) => {
    const texts = [...document.querySelectorAll<HTMLElement>('body *')].filter(
      (element) =>
        !element.dataset['enlarged'] &&
        (element.matches('input, textarea') ||
          [...element.childNodes].some((node) => node.nodeType === 3 && node.textContent?.trim())),
    );
    const sizes = texts.map((text) => {
      const { fontSize, lineHeight } = getComputedStyle(text);
      return [Number.parseFloat(fontSize), Number.parseFloat(lineHeight)] as const;
    });
    for (const [place, text] of texts.entries()) {
      const [fontSize, lineHeight] = sizes[place]!;
      text.dataset['enlarged'] = 'true';
      text.style.setProperty('font-size', `${fontSize * factor}px`, 'important');
      if (lineHeight) text.style.setProperty('line-height', `${lineHeight * factor}px`, 'important');
    }
  }, times);
  // Frames that follow their content do so in steps.
  await page.waitForTimeout(400);
}
