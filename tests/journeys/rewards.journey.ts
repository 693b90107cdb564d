/*
 * Checks the customer's cashback, prize draws and favourite retailers. Most journeys follow a link
 * straight into the wallet and compare the screen with the sandbox's data. Some change that data
 * first, and then the change must come before the screen that shows it is opened. The journey of
 * the new draw also controls two clocks, the sandbox's and the page's, which have to agree.
 */
import assert from 'node:assert/strict';
import { draws } from '../../sandbox/cashback/rewards/draws';
import { drawAfter } from '../../sandbox/cashback/rewards/drawTimes';
import { journey } from './support';
import { goShopping, walletOf } from './support/card';
import { enlargeType } from './support/largeType';
import type { Visit } from './support/visit';

/** Follows a link into the customer's wallet. */
const follow = (app: Visit, place: string) =>
  app.phone((phone, link) => phone.emit('link', link), `qv://cashback/wallet/${walletOf(app).id}/${place}`);

journey('A payment at a retail partner adds to the cashback in the insights', async (app) => {
  await app.logIn();
  await follow(app, 'insights');
  const lifetime = app.element('cashback-insights-lifetime').getByText(/^£[\d,.]+$/);
  // Drops the pound sign: £12.50 becomes 12.5. The purchase of £50 below earns £2, so the screen
  // should then show £14.50.
  const before = Number((await lifetime.textContent())!.slice(1));

  const pay = await goShopping(app, walletOf(app).cards[0]!.number);
  const seeInShop = await pay({ merchant: 'Hillside Garden Centre', pounds: '50' });
  // The shop must have the money before the customer looks at the insights again.
  await seeInShop('Paid');

  await app.text('More').click();
  await app.text('Cashback').click();
  await app.see(`£${(before + 2).toFixed(2)}`);
});

journey('The winners of a new prize draw appear on the open screen', async (app) => {
  const [last] = draws(app.sandbox.world, app.sandbox.world.customers[0]!);
  const next = drawAfter(last!.at).getTime();
  // Starts both clocks one minute before the next draw, so that the screen opens while the last
  // winners still count.
  const start = new Date(next - 60_000);
  app.sandbox.reset(start.toISOString());
  await app.page.clock.install({ time: start });
  await app.logIn();
  await follow(app, 'magic');
  await app.see("Today's Winners");
  await app.see(/^Alex M\./);

  // The sandbox moves first, to one second after the draw. If the page's clock went ahead, the app
  // could ask before the new winners exist.
  app.sandbox.world.now = () => new Date(next + 1000);
  const [draw] = draws(app.sandbox.world, app.sandbox.world.customers[0]!);
  // From 60 seconds before the draw, 71 seconds lead to 11 seconds after it.
  await app.page.clock.fastForward(71_000);
  // The point in a name such as `Alex M.` is escaped, as it would otherwise match any character.
  await app.see(new RegExp(`^${draw!.winners[0]!.name.replace('.', '\\.')}`));
});

journey('A favourite from the search is in the list of favourites', async (app) => {
  await app.logIn();
  await follow(app, 'retailers');
  await app.see('Alcotte Bedding');
  await app.tap('cashback-retailers-search-link');
  await app.element('cashback-retailers-search').fill('quillby');
  await app.tap('RETAILER-FAVOURITE-rp-quillby-toys');
  await app.page.goBack();
  await app.tap('CATEGORY-MY FAVOURITES');
  await app.see('Quillby Toys');
  // This one wasn't chosen here, so the new favourite has joined the list and not replaced it.
  await app.see('Marlow Books');
});

journey('After a way back, the same winner of the prize draw is in view', async (app) => {
  await app.logIn();
  await follow(app, 'magic');
  await app.page.getByLabel('Winner 2 of').click();
  await app.settled();
  const winners = app.page.getByLabel('Winners', { exact: true });
  const place = () => winners.evaluate(({ scrollLeft }) => scrollLeft);
  const before = await place();
  // At 0, the comparison at the end would also succeed for a list that had jumped back to its
  // start.
  assert.notEqual(before, 0);
  await app.text('View Retail Partners').click();
  await app.see('Alcotte Bedding');
  await app.settled();
  await app.page.goBack();
  await app.text('View Retail Partners').waitFor();
  await app.settled();
  assert.equal(await place(), before);
  const swipes = app.sandbox.log
    .list()
    .filter(({ name }) => name === 'cashback_magic_todays_winners_carousel_swiped');
  // Only the customer's own move counts as a swipe. Putting the list back in its place must not be
  // logged as another.
  assert.equal(swipes.length, 1);
});

journey('The amounts of a win fit into their card on a small phone, also in large type', async (app) => {
  await app.page.setViewportSize({ width: 320, height: 568 });
  await app.logIn();
  const win = walletOf(app).transactions.find(({ cashbackType }) => cashbackType === 'MAGIC')!;
  // Changes the sandbox's own transaction before the link is followed, so that the screen loads
  // the long amounts.
  Object.assign(win, { amount: -125_050, cashbackAmount: 125_050 });
  await follow(app, `magic/${win.id}`);
  for (const type of [1, 1.5]) {
    await app.see('Spent');
    await enlargeType(app, type);
    const missing = await app.text('Earned').evaluate((text) => {
      const card = text.closest('[role=button]')!;
      const { right } = card.getBoundingClientRect();
      // The furthest right edge of the card's parts, less that of the card: 310 in a card that
      // ends at 300 gives 10, which is too wide. Zero or less fits.
      return (
        Math.max(...[...card.querySelectorAll('*')].map((part) => part.getBoundingClientRect().right)) - right
      );
    });
    assert.ok(missing <= 0, `In type ${type}, the amounts are ${missing} pixels too wide`);
  }
});
