import { cardAccount } from '../../../sandbox/cashback/data';
import type { Visit } from './visit';

/** A customer's first wallet in the sandbox. */
export function walletOf({ sandbox: { world } }: Visit, name = 'Alex') {
  const customer = world.customers.find(({ firstName }) => firstName === name)!;
  return cardAccount(world, customer).wallets[0]!;
}

/** Opens a wallet, and declines its prompt about notifications. */
export async function openWallet(app: Visit, walletId = walletOf(app).id) {
  await app.phone((phone, id) => phone.emit('link', `qv://cashback/wallet/${id}`), walletId);
  await app.text('Maybe later').click();
  await app.element('WALLET_BALANCE').waitFor();
}

type Purchase = { merchant: string; usage?: string; pounds?: string };

/** Opens the shop in a second page. Returns a function that pays there, and then gives one that waits for a text. */
export async function goShopping(app: Visit, cardNumber: string) {
  // A payment's push message goes only to phones that are already registered.
  await app.sent('RegisterPushNotificationsToken');
  const shop = await app.page.context().newPage();
  await shop.goto(`${new URL(app.page.url()).origin}/servers/shop`);
  return async ({ merchant, usage = 'CONTACTLESS', pounds = '12.40' }: Purchase) => {
    await shop.bringToFront();
    await shop.locator('[name=card]').selectOption(cardNumber);
    await shop.locator('[name=merchant]').selectOption(merchant);
    await shop.locator('[name=usage]').selectOption(usage);
    await shop.getByLabel('Amount in pounds').fill(pounds);
    await shop.getByRole('button', { name: 'Pay' }).click();
    // Chromium seldom redraws a page in the background.
    await app.page.bringToFront();
    return (text: string) => shop.getByText(text).waitFor();
  };
}
