import { cardAccount } from '../../sandbox/cashback/data';
import { journey } from './support';
import type { Visit } from './support/visit';

const walletOf = ({ sandbox }: Visit) => cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!;

/** The bank's question, in the gateway's frame. */
const bank = ({ page }: Visit) =>
  page.frameLocator('[data-testid="3DS2-page"]').frameLocator('[title="Your bank"]');

function expectBalance(app: Visit, pence: number) {
  const { balance } = walletOf(app);
  if (balance !== pence) throw new Error(`The wallet holds ${balance}, not ${pence}`);
}

async function openWallet(app: Visit) {
  await app.logIn();
  await app.phone((phone) => phone.emit('link', 'qv://cashback/wallets'));
  await app.text('Maybe later').click();
}

async function openCards(app: Visit, amount: string) {
  await openWallet(app);
  await app.tap('WALLET_TOPUP');
  await app.element('topUpFormInput').fill(amount);
  await app.tap('top-up-amount-submit');
  await app.tap('top-up-method-card');
  await app.tap('top-up-method-submit');
}

journey('A top-up that a card’s bank approves is in the wallet', async (app) => {
  const before = walletOf(app).balance;
  await openCards(app, '25');
  await app.tap('payment-method-card-1');
  await app.tap('payment-selection-submit');
  // Neither other colours nor a message may load the bank's page anew.
  await bank(app).getByText('Is it you?').waitFor();
  await app.page.emulateMedia({ colorScheme: 'dark' });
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

journey('A top-up that one bank refuses is paid with another card', async (app) => {
  const before = walletOf(app).balance;
  await openCards(app, '40');
  await app.tap('payment-method-card-1');
  await app.tap('payment-selection-submit');
  await bank(app).getByRole('button', { name: 'Refuse' }).click();
  await app.see('Top up failed');
  await app.text('Back').click();
  expectBalance(app, before);
  await app.tap('payment-method-card-2');
  await app.tap('payment-selection-submit');
  await app.see('Top up successful!');
  expectBalance(app, before + 4000);
});
