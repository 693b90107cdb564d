/*
 * Adds the customer's card to Google Wallet or Apple Pay on a simulated phone. The journeys set
 * the phone's state, send it links, and read back which cards its wallet holds. Activation starts
 * outside the app: the phone is told of a launch by Google Wallet, and a second root then covers
 * the first. When the customer returns, the first root has to work as before.
 */
import { cardAccount } from '../../sandbox/cashback/data';
import { issuerTokenId } from '../../sandbox/cashback/phone-wallets/data';
import { journey } from './support';
import type { Visit } from './support/visit';

const alexWallet = ({ sandbox: { world } }: Visit) => cardAccount(world, world.customers[0]!).wallets[0]!;

/** Opens the wallet as on a new phone, to which the app offers Google Wallet. */
async function openWallet(app: Visit) {
  // The app's note about the offer has to go before the reload, so that the page starts without
  // it.
  await app.page.evaluate(() => localStorage.removeItem('cashback-store/cashbackGoogleWalletOnboarding'));
  await app.page.reload();
  // The link is sent only when Home is there, so that the app is ready to receive it.
  await app.element('navigation-tab-Home').waitFor();
  await app.phone((phone, id) => phone.emit('link', `qv://cashback/wallet/${id}`), alexWallet(app).id);
  await app.text('Maybe later').click();
}

/** Google Wallet asks the app to activate a card. It opens the app's second root in front of the first. */
async function askToActivate(app: Visit) {
  // Puts the card into the phone's wallet as not yet verified and describes the launch in one
  // step. The token is JSON in Base64 that names the card by its issuer's reference, while the
  // wallet's state is keyed by the card's own id.
  await app.phone(
    (phone, [cardId, tokenUniqueReference]) =>
      phone.set({
        googleWallet: { [cardId!]: 'TOKEN_STATE_NEEDS_IDENTITY_VERIFICATION' },
        googleWalletLaunch: {
          action: 'example.qv.app.ACTIVATE_TOKEN',
          caller: 'com.google.android.gms',
          token: btoa(JSON.stringify({ tokenUniqueReference })),
        },
      }),
    [alexWallet(app).cards[0]!.id, issuerTokenId(alexWallet(app).cards[0]!)],
  );
  // Until the first root is hidden, the next press could still land on the screen behind.
  await app.page.locator('#root').waitFor({ state: 'hidden' });
}

/**
 * Gives the phone a fingerprint lock whose prompt is accepted by itself. Both journeys set it
 * before they ask for an activation.
 */
const lockPhone = (app: Visit) =>
  app.phone((phone) => phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' }));

/**
 * Lists the states of all cards in the wallet. Joined, they equal `TOKEN_STATE_ACTIVE` only if
 * there is exactly one card and it is active: two active cards would give the word twice, with a
 * comma.
 */
const held = (app: Visit) => app.phone((phone) => Object.values(phone.state.googleWallet));

journey("A card that was added to Google Wallet isn't offered again", async (app) => {
  await app.logIn();
  await openWallet(app);
  // An impatient double press must still lead to a single card.
  await app.element('cashback-google-pay-onboarding-add').dblclick();
  await app.text('Add card').click();
  await app.see('Transactions');
  if ((await held(app)).join() !== 'TOKEN_STATE_ACTIVE') throw new Error('The wallet has not got the card');

  await app.text('Cards').click();
  await app.see('Block card');
  await app.settled();
  // A count doesn't wait, so the screen has to be settled first. Elements that are in the document
  // but not visible don't matter.
  if (await app.page.getByLabel('Add to Google Pay').filter({ visible: true }).count()) {
    throw new Error('The card is still offered');
  }
});

journey('A customer activates a card for Google Wallet, and the app behind it still works', async (app) => {
  await app.open();
  await lockPhone(app);
  await app.logIn();
  await app.text('Maybe later').click();
  await app.tap('navigation-tab-Support');
  await askToActivate(app);
  await app.see('Add card to Google Pay?');
  await app.text('Add card').click();
  await app.text('Finish').click();
  await app.text('Return to the app').click();
  if ((await held(app)).join() !== 'TOKEN_STATE_ACTIVE') throw new Error('The card is not active');
  // The rest uses the first root, to show that it still reacts and knows the customer.
  await app.tap('navigation-tab-More');
  await app.text('Account settings').click();
  await app.see(/alex\.morgan/);
});

journey('A logged-out customer logs in to activate a card for Google Wallet', async (app) => {
  await app.open();
  await lockPhone(app);
  // Asked before the login, so the customer logs in within the second root. Home at the end shows
  // that the first root is logged in as well.
  await askToActivate(app);
  await app.logIn();
  await app.text('Add card').click();
  await app.see("You've added your card");
  await app.text('Finish').click();
  await app.text('Return to the app').click();
  await app.text('Maybe later').click();
  await app.element('navigation-tab-Home').waitFor();
});

journey('A customer adds a card to Apple Pay on an iPhone', async (app) => {
  await app.logIn();
  // Set before the wallet is opened, because the offer depends on the kind of phone.
  await app.phone((phone) => phone.set({ os: 'ios' }));
  await openWallet(app);
  await app.see('Paying is easy with Apple Pay');
  await app.tap('apple-onboarding-add');
  await app.text('Add card').click();
  await app.see("You've added your card");
  await app.text('Okay').click();
  await app.see('Transactions');
});
