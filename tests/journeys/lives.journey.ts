import assert from 'node:assert/strict';
import { billing } from '../../sandbox/bills/data';
import { writeFinalBill } from '../../sandbox/bills/finalBill';
import { meters } from '../../sandbox/energy/data';
import { journey } from './support';
import { goShopping, openWallet, walletOf } from './support/card';

journey('A customer blocks a lost card over a weak connection', async (app) => {
  await app.logIn();
  await openWallet(app);
  await app.text('Cards').click();
  await app.element('cashback-cards-block-card_OFF').waitFor();
  // The browser resends the dropped request by itself. Of the second one, only the response is lost.
  app.sandbox.faults.add({ operation: 'CbcBlockCard', kind: 'drop', times: 1 });
  app.sandbox.faults.add({ operation: 'CbcBlockCard', kind: 'lost', times: 1 });
  await app.tap('cashback-cards-block-card_OFF');
  await app.element('cashback-cards-block-card_ON').waitFor();
  const pay = await goShopping(app, walletOf(app).cards[0]!.number);
  const seeInShop = await pay({ merchant: 'Marlow Books', usage: 'MAGNETIC_STRIPE' });
  await seeInShop('Your card is blocked');
});

journey('Two customers share a phone, and the second sees no data of the first', async (app) => {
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

journey('A customer with a screen reader and double size calls the emergency line', async (app) => {
  // The room that a page has at twice its size.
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

journey('A customer who has moved home sends a last reading and pays the final bill', async (app) => {
  const { world } = app.sandbox;
  const kate = world.customers.find(({ firstName }) => firstName === 'Kate')!;
  const meter = meters(world, kate).find(({ endsOn }) => endsOn)!;

  await app.logIn('Kate Ellis');
  await app.tap('quick-link-moving-home');
  await app.page.frameLocator('iframe').getByText('Submit a meter reading').click();
  await app.tap(meter.serialNumber);
  await app.element('reading-01').fill(String(meter.reads.at(-1)!.values['01']! + 180).padStart(5, '0'));
  await app.text('Continue').click();
  await app.text('Submit').click();
  await app.see('Success!');

  await app.tap('navigation-tab-Home');
  await app.text('Bills').click();
  await app.see(/bill is being prepared/);
  writeFinalBill(world, kate, meter);
  await app.text('Your final bill is ready').click();
  await app.see(/^Your \w+ bill is due$/);
  await app.text('See your bill breakdown').click();
  await app.see(/because you submitted meter readings after months of estimates$/);
  await app.tap('navigation-back-button');

  await app.text('Pay your bill').click();
  await app.tap('PAYMENT_METHOD-card-1');
  await app.tap('review-summary');
  await app.tap('BillPaymentConfirmationScreenSubmit');
  await app.page.frameLocator('[data-testid=ThreeDSScreen]').getByRole('button', { name: 'Approve' }).click();
  await app.see(/^Thank you for your successful payment/);
  assert.equal(billing(world, kate).balancePence, 0);
});
