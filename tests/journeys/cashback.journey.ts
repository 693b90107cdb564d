/*
 * Tests the wallet's list of transactions: opening it by tap or wheel, receiving new payments,
 * keeping two wallets apart and scrolling through a very long list. Payments made through
 * goShopping reach the app as push messages, so the journeys wait for the shop's 'Paid' before
 * they look for the effect in the app. The names of the rows contain the wallet and a number,
 * which lets the journeys tell whose payments they see.
 */
import assert from 'node:assert/strict';
import { journey } from './support';
import { goShopping, openWallet, walletOf } from './support/card';

journey('A customer opens a payment from the collapsed list of transactions', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-1005');
  await app.text('Castle Pharmacy').click();
  await app.see('Cardholder');
  await app.see('4 Mill Lane, Bristol, United Kingdom, BS1 4DJ');
});

journey('A mouse wheel opens the list of transactions and reaches its end', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-1005');
  // The wheel acts on whatever is under the mouse, so the pointer has to be over the list first.
  await app.text('Castle Pharmacy').hover();
  await app.page.mouse.wheel(0, 100);
  await app.page.getByRole('button', { name: 'Transactions', expanded: true }).waitFor();
  // The first turn only opens the list. This one is far longer than the content, so the list stops
  // at its end.
  await app.page.mouse.wheel(0, 100_000);
  await app.settled();
  const list = app.element('TRANSACTIONS');
  // The tab bar lies over everything that is below it.
  const end = await list.evaluate((element) => element.getBoundingClientRect().bottom);
  const { y } = (await app.element('navigation-tab-Cashback').boundingBox())!;
  // Both values are measured from the top of the window. A larger end would mean that the last
  // payment is hidden behind the tab bar.
  assert.ok(end <= y, `The list ends at ${end}, and the tab bar begins at ${y}`);
});

journey('A payment in a shop appears in the open wallet, with a notification', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-1005');
  await app.see('£184.50');

  const pay = await goShopping(app, walletOf(app, 'Grace').cards[0]!.number);
  const seeInShop = await pay({ merchant: 'Marlow Books', pounds: '15' });
  await seeInShop('Paid');

  await app.see('You spent £15.00 at Marlow Books');
  // £184.50 less the £15.00 just spent leaves £169.50.
  await app.see('£169.50');
  await app.text('You spent £15.00 at Marlow Books').click();
  await app.see('Estimated cashback');
  // The cashback here is 3 per cent: £15.00 × 0.03 = £0.45.
  await app.see('+ £0.45');
});

journey('A push message about a payment arrives once the phone is online again', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-1005');
  const pay = await goShopping(app, walletOf(app, 'Grace').cards[0]!.number);
  // The shop is opened before this and isn't affected. The payment then happens while the phone
  // can't receive its message.
  await app.phone((phone) => phone.set({ isOffline: true }));
  const seeInShop = await pay({ merchant: 'Marlow Books', pounds: '15' });
  await seeInShop('Paid');
  await app.phone((phone) => phone.set({ isOffline: false }));
  await app.see('You spent £15.00 at Marlow Books');
});

journey('Each of two wallets shows only its own payments', async (app) => {
  await app.logIn('Grace Liu');
  await openWallet(app, 'w-2005');
  await app.see('£32.10');
  await app.settled();
  // This counts hidden rows as well, so it is used only while the app is at rest on this wallet.
  const count = () => app.page.getByTestId(/^TRANSACTION-w-2005/).count();
  const rows = await count();
  await app.phone((phone) => phone.emit('link', 'qv://cashback/wallet/w-1005'));
  await app.see('£184.50');
  await app.page
    .getByTestId(/^TRANSACTION-w-1005/)
    .first()
    .waitFor();
  await app.settled();
  // The screen of the wallet that was left may still be in the document with its rows hidden. Only
  // a visible row of it is an error.
  if (
    await app.page
      .getByTestId(/^TRANSACTION-w-2005/)
      .filter({ visible: true })
      .count()
  ) {
    throw new Error('A payment of the other wallet is in the list');
  }
  await app.phone((phone) => phone.emit('link', 'qv://cashback/wallet/w-2005'));
  await app.see('£32.10');
  await app.settled();
  // The number must be the same as on the first visit. A difference means that rows were lost or
  // that some were added on the way.
  if ((await count()) !== rows) throw new Error('The first wallet has other payments than before');
});

journey('A customer scrolls through 20,000 payments to the oldest one', async (app) => {
  await app.logIn('Edith Lowe');
  await openWallet(app, 'w-1009');
  await app.element('TapGestureHandler').click();
  await app.page.getByTestId('TRANSACTION-w-1009-20000').waitFor();
  // The oldest payment is on the last page of the list.
  await app.element('TRANSACTIONS').evaluate(async (place) => {
    // The element that scrolls has no name of its own, so it is found by its behaviour: content
    // taller than its box, and overflow set to auto.
    const list = [...place.querySelectorAll('*')].find(
      (one) => one.scrollHeight > one.clientHeight && getComputedStyle(one).overflowY === 'auto',
    )!;
    while (!place.querySelector('[data-testid="TRANSACTION-w-1009-1"]')) {
      // More rows can make the list taller, so the jump to its end is repeated, with a frame in
      // between to draw, until payment 1 exists. Payment 20000 is the newest.
      list.scrollTop = list.scrollHeight;
      await new Promise(requestAnimationFrame);
    }
  });
  const oldest = app.page.getByTestId('TRANSACTION-w-1009-1');
  await oldest.waitFor();
});
