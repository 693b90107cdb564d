import assert from 'node:assert/strict';
import { journey } from './support';
import { goShopping, openWallet, walletOf } from './support/card';

journey('A card that was lost abroad is blocked over a weak connection', async (app) => {
  await app.logIn();
  await openWallet(app);
  await app.text('Cards').click();
  await app.element('cashback-cards-block-card_OFF').waitFor();
  // The browser itself sends what a broken connection has swallowed; then only the answer is lost.
  app.sandbox.faults.add({ operation: 'CbcBlockCard', kind: 'drop', times: 1 });
  app.sandbox.faults.add({ operation: 'CbcBlockCard', kind: 'lost', times: 1 });
  await app.tap('cashback-cards-block-card_OFF');
  await app.element('cashback-cards-block-card_ON').waitFor();
  const pay = await goShopping(app, walletOf(app).cards[0]!.number);
  const seeInShop = await pay({ merchant: 'Marlow Books', usage: 'MAGNETIC_STRIPE' });
  await seeInShop('Your card is blocked');
});

journey('Two people share a phone, and see nothing of one another', async (app) => {
  await app.logIn();
  await openWallet(app);
  await app.see('£184.50');
  await app.tap('navigation-tab-More');
  await app.tap('settings-more-screen-logout-button');
  await app.tap('settings-more-screen-logout-confirmation-button-action-LOG_OUT');
  await app.logIn('Ivy Clarke');
  await app.tap('navigation-tab-More');
  await app.text('Account settings').click();
  await app.see('ivy.clarke@example.com');
  await app.tap('navigation-tab-Cashback');
  await app.see('Verify your identity');
  const text = await app.page.locator('#root').innerText();
  assert.ok(!/Alex|Morgan|alex/.test(text));
});

journey('Somebody who hears the app finds the emergency line, at twice the size', async (app) => {
  // What a page has left at twice its size.
  await app.page.setViewportSize({ width: 320, height: 420 });
  await app.logIn('Ruth Bennett');
  const { page } = app;
  await page
    .getByRole('tab', { name: 'Support' })
    .or(page.getByRole('link', { name: 'Support' }))
    .click();
  await page.getByRole('button', { name: /Call/ }).first().click();
  await page.getByRole('button', { name: 'Pre-payment Emergency' }).click();
  assert.match(await app.phone((phone) => phone.state.lastDialled), /^\d{10,11}$/);
});
