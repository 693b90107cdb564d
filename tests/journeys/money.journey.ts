import { journey } from './support';
import { openWallet, walletOf } from './support/card';
import type { Visit } from './support/visit';

/** The bank's approval page, in the gateway's frame. */
const bank = ({ page }: Visit) =>
  page.frameLocator('[data-testid="3DS2-page"]').frameLocator('[title="Your bank"]');

function expectBalance(app: Visit, pence: number) {
  const { balance } = walletOf(app);
  if (balance !== pence) throw new Error(`The wallet holds ${balance}, not ${pence}`);
}

async function start(app: Visit) {
  await app.logIn();
  await openWallet(app);
}

async function openCards(app: Visit, amount: string) {
  await start(app);
  await app.tap('WALLET_TOPUP');
  await app.element('topUpFormInput').fill(amount);
  await app.tap('top-up-amount-submit');
  await app.tap('top-up-method-card');
  await app.tap('top-up-method-submit');
}

journey('A top-up is in the wallet after the card’s bank has approved it', async (app) => {
  const before = walletOf(app).balance;
  await openCards(app, '25');
  await app.tap('payment-method-card-1');
  await app.tap('payment-selection-submit');
  // A change to dark mode must not reload the bank's page.
  await bank(app).getByText('Is it you?').waitFor();
  await app.page.emulateMedia({ colorScheme: 'dark' });
  await app.settled();
  await bank(app).getByRole('button', { name: 'Approve' }).click();
  await app.see('Top up successful!');
  await app.see('£209.50');
  await app.tap('top-up-success-done');
  await app.text('No thanks').click();
  await app.see('£209.50');
  expectBalance(app, before + 2500);
  const started = app.sandbox.log.list().filter(({ name }) => name === 'CbcTopUpWallet').length;
  if (started !== 1) throw new Error(`${started} top-ups were started`);
});

journey('After the bank’s page has loaded itself again, the same top-up can be approved', async (app) => {
  const before = walletOf(app).balance;
  await openCards(app, '25');
  await app.tap('payment-method-card-1');
  await app.tap('payment-selection-submit');
  await bank(app).getByText('Is it you?').waitFor();
  const page = app.page.frameLocator('[data-testid="3DS2-page"]');
  await page.locator('body').evaluate((body) => {
    body.id = 'before';
    location.reload();
  });
  await page.locator('body:not(#before)').waitFor();
  await bank(app).getByRole('button', { name: 'Approve' }).click();
  await app.see('Top up successful!');
  expectBalance(app, before + 2500);
});

journey('After the bank has refused a top-up, the customer pays with another card', async (app) => {
  const before = walletOf(app).balance;
  await openCards(app, '40');
  await app.tap('payment-method-card-1');
  await app.tap('payment-selection-submit');
  await bank(app).getByRole('button', { name: 'Refuse' }).click();
  await app.see('Unable to top up');
  await app.text('Back').click();
  expectBalance(app, before);
  await app.tap('payment-method-card-2');
  await app.tap('payment-selection-submit');
  await app.see('Top up successful!');
  expectBalance(app, before + 4000);
});

journey("A customer tops up by bank, in the checkout and in a bank's own app", async (app) => {
  const before = walletOf(app).balance;
  const checkout = app.page.frameLocator('[data-testid="trustly-webview"]');
  await start(app);
  const payByBank = async (account: string) => {
    await app.tap('WALLET_TOPUP');
    await app.element('topUpFormInput').fill('30');
    await app.tap('top-up-amount-submit');
    await app.tap('top-up-method-submit');
    await app.tap(account);
    await app.tap('accounts-list-continue-button');
  };
  await payByBank('bank-account-bank-1');
  await checkout.getByRole('button', { name: 'Approve' }).click();
  await app.see('Top-up successful!');
  await app.text('Finish').click();
  await app.see('£214.50');

  // This bank asks for approval in its own app.
  await payByBank('bank-account-newBankAccount');
  const opened = app.page.context().waitForEvent('page');
  await checkout.getByRole('button', { name: 'Monzo' }).click();
  const bankApp = await opened;
  await bankApp.getByRole('button', { name: 'Approve' }).click();
  // Chromium can hang if a page is closed while it loads the next one.
  await bankApp.getByText('You may go back to QV.').waitFor();
  await bankApp.close();
  await app.page.bringToFront();
  await app.see('Top-up successful!');
  expectBalance(app, before + 6000);
});

journey('A payment by bank that is refused or cancelled moves no money', async (app) => {
  const before = walletOf(app).balance;
  const checkout = app.page.frameLocator('[data-testid="trustly-webview"]');
  await start(app);
  await app.tap('WALLET_TOPUP');
  await app.element('topUpFormInput').fill('30');
  await app.tap('top-up-amount-submit');
  await app.tap('top-up-method-submit');
  await app.tap('accounts-list-continue-button');
  await checkout.getByRole('button', { name: 'Refuse' }).click();
  await app.see('Something went wrong');
  await app.text('Back').click();
  await app.tap('top-up-method-submit');
  // The app can't be sure that a link from the bank is true.
  await app.page.locator('dialog').getByText('Continue').click();
  await app.tap('accounts-list-continue-button');
  await checkout.getByRole('button', { name: 'Leave without paying' }).click();
  await app.see('Top-up method');
  expectBalance(app, before);
});

journey('A customer sets up a monthly top-up after a card check, and cancels it', async (app) => {
  await start(app);
  await app.tap('cashback-settings-button');
  await app.tap('auto-top-ups-button');
  await app.tap('auto-top-up-add-submit');
  await app.tap('auto-top-up-add-monthly');
  await app.element('auto-top-up-monthly-amount').fill('75');
  await app.text('Select day').click();
  await app.tap('option-22');
  await app.tap('auto-top-up-monthly-day-number-submit');
  await app.tap('payment-method-card-1');
  await app.tap('auto-top-up-monthly-submit');
  await app.tap('security-check-submit');
  await bank(app).getByRole('button', { name: 'Approve' }).click();
  await app.see('Auto top up saved!');
  await app.tap('auto-top-up-success-manage');
  await app.text('£75.00 Monthly on 22nd').click();
  await app.see('22nd');
  await app.tap('top-up-cancel');
  await app.text('Yes').click();
  await app.see('£25.00 every Friday');
  await app.text('£75.00 Monthly on 22nd').waitFor({ state: 'detached' });
});

journey('A withdrawal goes to the card that paid for the top-up', async (app) => {
  const before = walletOf(app).balance;
  await start(app);
  await app.tap('WALLET_WITHDRAW');
  await app.element('withdrawFormInput').fill('60');
  await app.tap('select-amount-submit');
  await app.see('Card •••• 1234');
  await app.tap('CONFIRMATION_SUBMIT');
  await app.see('Withdrawal successful!');
  // The browser's Back leads to a new withdrawal, not into this one.
  await app.page.goBack();
  await app.see('Your current balance is £124.50.');
  await app.tap('navigation-back-button');
  await app.see('£124.50');
  expectBalance(app, before - 6000);
});

journey('A bank with its own approval page redirects back to the top-up', async (app) => {
  const before = walletOf(app).balance;
  await openCards(app, '25');
  await app.tap('payment-method-card-1');
  await app.tap('payment-selection-submit');
  await bank(app).getByText('What else a bank may do').click();
  await bank(app).getByRole('button', { name: 'Go on in a page of its own' }).click();
  const page = app.page.frameLocator('[data-testid="3DS2-page"]');
  await page.getByRole('button', { name: 'Approve' }).click();
  await app.see('Top up successful!');
  expectBalance(app, before + 2500);
});

journey("A top-up without a response from the bank isn't repeated by a reload", async (app) => {
  const before = walletOf(app).balance;
  await openCards(app, '25');
  await app.tap('payment-method-card-1');
  await app.tap('payment-selection-submit');
  await bank(app).getByText('What else a bank may do').click();
  await bank(app).getByRole('button', { name: 'Take the money and say nothing' }).click();
  await bank(app).getByText('Thank you').waitFor();
  await app.page.reload();
  await app.element('topUpFormInput').fill('25');
  await app.tap('top-up-amount-submit');
  await app.tap('top-up-method-submit');
  await app.see(/^We don't know whether your top-up of £25.00 at/);
  await app.text('See transactions').click();
  await app.see('Transactions');
  expectBalance(app, before + 2500);
});

journey('A top-up is made once if the browser resends its request', async (app) => {
  const before = walletOf(app).balance;
  app.sandbox.faults.add({ operation: 'CbcTopUpWallet', kind: 'lost', times: 1 });
  await openCards(app, '25');
  await app.tap('payment-method-card-2');
  await app.tap('payment-selection-submit');
  await app.see('Top up successful!');
  expectBalance(app, before + 2500);
});
