import assert from 'node:assert/strict';
import { contactData } from '../../sandbox/identity/contact';
import { journey } from './support';
import { walletOf } from './support/card';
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

/** Opens screens, and returns the controls on the display that were drawn at one place first and at another later. */
async function findMoves({ page, open, settled }: Visit, paths: string[]) {
  const moves: string[] = [];
  for (const path of paths) {
    await open(`/${path}`);
    const moved = await page.evaluateHandle(() => {
      const places = new Map<Element, number>();
      const movedControls = new Set<string>();
      requestAnimationFrame(function look() {
        for (const control of document.querySelectorAll('a, button, input, [role=button], [role=switch]')) {
          const { top, height } = control.getBoundingClientRect();
          if (height === 0 || !control.checkVisibility({ visibilityProperty: true })) continue;
          const before = places.get(control) ?? top;
          // Long lists measure the rows further down after their first drawing.
          const isReachable = Math.min(before, top) < innerHeight;
          if (isReachable && Math.abs(before - top) > 1) movedControls.add(control.textContent);
          else places.set(control, top);
        }
        requestAnimationFrame(look);
      });
      return movedControls;
    });
    await page.getByRole('button').first().waitFor();
    await settled();
    moves.push(...(await moved.evaluate((texts) => [...texts])).map((text) => `${path}: ${text}`));
  }
  return moves;
}

const settingsOf = (app: Visit) => `cashback/wallet/${walletOf(app).id}/settings`;
const cardsOf = (app: Visit) => `cashback/wallet/${walletOf(app).id}/cards`;
const ARTICLE = 'support/article/5NUqieVlqXHMzFOlStmmRu/Bill';

const ADDRESS = 'Flat 14, The Old Harbour Warehouse, 122 Long Quay Street, Harbour Side, Bristol, BS1 4QA';

const setLongAddress = ({ sandbox: { world } }: Visit) =>
  Object.assign(contactData(world, world.customers[0]!), { address: ADDRESS });

journey('Nothing that can be pressed moves while answers arrive late, the last one first', async (app) => {
  await app.logIn();
  setLongAddress(app);
  const held: (() => Promise<void>)[] = [];
  await app.page.route(/\/graphql\?/, async (route) => {
    const response = await route.fetch();
    held.push(() => route.fulfill({ response }));
  });
  const answers = setInterval(() => void held.pop()?.(), 200);
  const moves = await findMoves(app, [
    'home',
    'services',
    'support',
    ARTICLE,
    'account/settings',
    settingsOf(app),
    cardsOf(app),
    'bills',
  ]);
  clearInterval(answers);
  assert.deepEqual(moves, []);
});

journey(
  'What stands below a very late answer is there without it, and doesn’t move when it arrives',
  async (app) => {
    await app.logIn();
    setLongAddress(app);
    walletOf(app).cards.length = 1;
    // At a first start, no section has its height from the last one.
    await app.settled();
    await app.page.evaluate(() => {
      for (const key of Object.keys(localStorage)) if (key.endsWith('Height')) localStorage.removeItem(key);
    });
    const screens: [path: string, operation: string, below: string, late: string][] = [
      ['home', 'GetDashboardServices', 'Payments', 'Submit a reading'],
      ['home', 'EnergyMRAccountServices', 'Payments', 'Submit a reading'],
      ['support', 'SupportArticles', 'Call', 'When will my bill be ready?'],
      ['services', 'FixedLineGetMyServices', 'Insurance', 'Home Phone'],
      [ARTICLE, 'SupportLiveChat', 'Call', 'Live chat'],
      ['account/settings', 'CorrespondenceDisplayAddress', 'Meter reading reminders', ADDRESS],
      [cardsOf(app), 'CbcLimits', 'Contactless', 'Google Pay'],
      [settingsOf(app), 'CanAddCard', 'Legal', 'Add a second card'],
      ['bills', 'GetBilledPaymentMethod', 'Billing FAQs', 'Pay your bill'],
      ['bills', 'GetBillBreakdown', 'Billing FAQs', 'See your bill breakdown'],
    ];
    for (const [path, operation, below, late] of screens) {
      const letGo = app.sandbox.faults.hold(operation);
      const moves = findMoves(app, [path]);
      await app.see(below);
      letGo();
      await app.see(late);
      assert.deepEqual(await moves, []);
    }
  },
);
