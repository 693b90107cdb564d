import type { Visit } from './visit';

type Fiber = {
  type: unknown;
  memoizedProps: { maxFontSizeMultiplier?: number } | null;
  return: Fiber | null;
};

/** Enlarges the page's texts, as the font size setting of a phone does. Browsers have no such setting. */
export async function enlargeType({ page, settled }: Visit, times: number) {
  if (times === 1) return;
  await page.evaluate((factor) => {
    const texts = [...document.querySelectorAll<HTMLElement>('body *')].filter(
      (element) =>
        !element.dataset['enlarged'] &&
        (element.matches('input, textarea') ||
          [...element.childNodes].some((node) => node.nodeType === 3 && node.textContent?.trim())),
    );
    // The browser's texts don't know their `maxFontSizeMultiplier`, but React does.
    const growthOf = (text: HTMLElement) => {
      const key = Object.keys(text).find((name) => name.startsWith('__reactFiber'));
      let fiber = key ? (text as unknown as Record<string, Fiber>)[key]!.return : null;
      while (fiber && typeof fiber.type !== 'string') {
        const largest = fiber.memoizedProps?.maxFontSizeMultiplier;
        if (largest) return Math.min(factor, largest);
        fiber = fiber.return;
      }
      return factor;
    };
    const sizes = texts.map((text) => {
      const { fontSize, lineHeight } = getComputedStyle(text);
      return [Number.parseFloat(fontSize), Number.parseFloat(lineHeight)] as const;
    });
    for (const [place, text] of texts.entries()) {
      const [fontSize, lineHeight] = sizes[place]!;
      const growth = growthOf(text);
      text.dataset['enlarged'] = 'true';
      text.style.setProperty('font-size', `${fontSize * growth}px`, 'important');
      if (lineHeight) text.style.setProperty('line-height', `${lineHeight * growth}px`, 'important');
    }
  }, times);
  // Frames adjust their height to their content in several steps.
  await settled();
}
