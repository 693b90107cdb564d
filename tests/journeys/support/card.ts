import { cardAccount } from '../../../sandbox/cashback/data';
import type { Visit } from './visit';

/** The first wallet of a customer, as the sandbox has it. */
export function walletOf({ sandbox: { world } }: Visit, name = 'Alex') {
  const customer = world.customers.find(({ firstName }) => firstName === name)!;
  return cardAccount(world, customer).wallets[0]!;
}

/** A wallet is in front, and nobody asks about notifications any more. */
export async function openWallet(app: Visit, walletId = walletOf(app).id) {
  await app.phone((phone, id) => phone.emit('link', `qv://cashback/wallet/${id}`), walletId);
  await app.text('Maybe later').click();
  await app.element('WALLET_BALANCE').waitFor();
}

type Purchase = { merchant: string; usage?: string; pounds?: string };

/** The shop's till, in a window beside the app. A payment gives what waits for the till's words. */
export async function goShopping(app: Visit, cardNumber: string) {
  // The message of a payment only goes to phones that are registered by then.
  await app.sent('RegisterPushNotificationsToken');
  const shop = await app.page.context().newPage();
  await shop.goto(`${new URL(app.page.url()).origin}/shop`);
  return async ({ merchant, usage = 'CONTACTLESS', pounds = '12.40' }: Purchase) => {
    await shop.bringToFront();
    await shop.locator('[name=card]').selectOption(cardNumber);
    await shop.locator('[name=merchant]').selectOption(merchant);
    await shop.locator('[name=usage]').selectOption(usage);
    await shop.getByLabel('Amount in pounds').fill(pounds);
    await shop.getByRole('button', { name: 'Pay' }).click();
    // A page behind another one draws when it likes.
    await app.page.bringToFront();
    return (text: string) => shop.getByText(text).waitFor();
  };
}
