import assert from 'node:assert/strict';
import { journey } from './support';
import type { Visit } from './support/visit';

/** Where the open screen came from, by the browser's computed style. */
async function origin({ page, settled }: Visit) {
  await settled();
  const title = page.getByRole('heading', { level: 1 }).filter({ visible: true });
  return title.evaluate((heading) => {
    const rules = [...document.styleSheets].flatMap((sheet) => [...sheet.cssRules]);
    for (let part: Element | null = heading; part; part = part.parentElement) {
      const { animationName } = getComputedStyle(part);
      const moves = rules.find((rule) => rule instanceof CSSKeyframesRule && rule.name === animationName);
      if (moves) return /translate.*\)/.exec(moves.cssText)![0];
    }
    return 'its place';
  });
}

const RIGHT = 'translateX(48px)';
const LEFT = 'translateX(-48px)';
const BELOW = 'translateY(64px)';

journey('Screens slide in and back, forms rise, and tabs change at once', async (app) => {
  const { page } = app;
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await app.logIn();
  const steps: [string, () => Promise<unknown>, string][] = [
    ['a tab', () => app.tap('navigation-tab-More'), 'its place'],
    ['a page, pressed twice', () => app.text('Bills').dblclick(), RIGHT],
    ['a page in front of the tabs', () => app.tap('group-0-bills-list-element-1'), RIGHT],
    ['the way back from there', () => app.tap('navigation-back-button'), LEFT],
    ['a form', () => app.text('Pay your bill').click(), BELOW],
    ['the page beneath the form', () => page.goBack(), 'its place'],
    ['the way back', () => page.goBack(), LEFT],
    ['another tab', () => app.tap('navigation-tab-Support'), 'its place'],
    ['the tab that was left', () => app.tap('navigation-tab-More'), 'its place'],
  ];
  for (const [name, act, from] of steps) {
    await act();
    assert.equal(await origin(app), from, name);
  }
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.text('Bills').click();
  assert.equal(await origin(app), 'its place', 'for a customer who wants less motion');
});

journey('A field that takes the focus while its screen slides in scrolls nothing', async (app) => {
  const { page } = app;
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await app.logIn();
  await app.tap('navigation-tab-Cashback');
  await app.text('Maybe later').click();
  const scrolls = await page.evaluateHandle(() => {
    const events: Event[] = [];
    addEventListener('scroll', (event) => events.push(event), true);
    return events;
  });
  await app.text('Top up').click();
  await app.settled();
  assert.equal(await page.evaluate(() => document.activeElement!.tagName), 'INPUT');
  assert.equal(await scrolls.evaluate(({ length }) => length), 0);
});
