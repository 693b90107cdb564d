import type { Visit } from './visit';

/**
 * Enlarges the page's texts, as the font size setting of a phone does. Browsers have no such setting. Unlike on a
 * phone, texts with a `maxFontSizeMultiplier` grow too.
 */
export async function enlargeType({ page, settled }: Visit, times: number) {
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
  // Frames adjust their height to their content in several steps.
  await settled();
}
