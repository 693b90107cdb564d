/*
 * Orders cashback cards, proves an identity, activates a card, pays with it and changes a
 * cardholder's mobile number. The journeys act through the screens, but take from the sandbox's
 * world what a customer would get elsewhere: the activation code, the verdict on a document and
 * the text message. openSignup and confirmOrder are the two ends of every order here, with the
 * choice of cardholders between them. They need a customer who is logged in and has no card yet.
 */
import { activationCode } from '../../sandbox/cashback/cards/data';
import { cardAccount } from '../../sandbox/cashback/data';
import { judge } from '../../sandbox/cashback/onboarding/documentCheck';
import { book } from '../../sandbox/cashback/payments';
import { oneTimeCodes } from '../../sandbox/identity/oneTimeCodes';
import { journey, type Journey } from './support';
import { goShopping } from './support/card';

/**
 * The type is taken from the journey's own signature, so the helpers accept exactly what a journey
 * receives.
 */
type Visit = Parameters<Journey['take']>[0];

const findCustomer = ({ sandbox }: Visit, name: string) =>
  sandbox.world.customers.find(({ firstName }) => firstName === name)!;

async function openSignup(app: Visit) {
  await app.tap('navigation-tab-Cashback');
  await app.text('Next').click();
  await app.text('Next').click();
  await app.text('Get started').click();
}

/**
 * The receipt is awaited here, so a caller that adds a fault for the order must do so before this
 * call.
 */
async function confirmOrder(app: Visit) {
  await app.tap('signup-confirmation-agree-terms');
  await app.text('Confirm order').click();
  await app.see("We've received your order");
}

journey('A customer orders two cards, proves their identity, activates a card and pays', async (app) => {
  await app.logIn('Ben Walsh');
  await openSignup(app);
  await app.tap('signup-main-cardholder-select-acc-1012-holder');
  await app.tap('signup-main-cardholder-additional-yes');
  await app.text('Next').click();
  await app.tap('signup-additional-cardholder-select-acc-1012-holder-2');
  await app.element('signup-additional-cardholder-mobile').fill('07700 900224');
  await app.element('signup-additional-cardholder-email').fill('siobhan@example.com');
  await app.text('Next').click();
  await confirmOrder(app);

  await app.tap('navigation-tab-Home');
  await app.tap('navigation-tab-Cashback');
  await app.text('Verify your identity').click();
  await app.text('Get started').click();
  await app.text('Continue').click();
  await app.text('A clear sample').click();
  await app.see("We're working on it");

  const ben = findCustomer(app, 'Ben');
  // The verdict is given directly in the sandbox. It has to follow "We're working on it", which
  // shows that the document has been handed in.
  judge(app.sandbox.world, ben, 'accepted');
  await app.phone((phone) => phone.emit('link', 'qv://cashback/wallets'));
  await app.text('Activate your card').click();
  // Two cards were ordered, but only the first card of the first wallet is activated and used
  // below.
  const [wallet] = cardAccount(app.sandbox.world, ben).wallets;
  const [card] = wallet!.cards;
  await app.tap(`cashback-card-activation-selection-${card!.id}`);
  await app.text('Next').click();
  // The whole code goes into the first of the six boxes at once, as if it were pasted, and the app
  // has to spread it.
  await app.element('cashback-card-activation-six-digit-input_0').fill(activationCode(card!));
  await app.text('Activate Card').click();
  await app.text('Get PIN later').click();
  await app.text('Done').click();

  // The amount is in pence. The new wallet gets £50.00, the shop takes £12.40, and £37.60 is left,
  // which the last line looks for.
  book(app.sandbox.world, wallet!, {
    type: 'LOAD',
    status: 'SETTLED',
    amount: 5000,
    description: 'Top-up',
  });
  const pay = await goShopping(app, card!.number);
  const seeInShop = await pay({ merchant: 'Fern & Fable', usage: 'CHIP_AND_PIN' });
  // The wallet may be opened only after the shop has confirmed the payment, or it could still show
  // the old balance.
  await seeInShop('Paid');
  await app.phone((phone, id) => phone.emit('link', `qv://cashback/wallet/${id}`), wallet!.id);
  await app.see('£37.60');
});

journey('A card order whose response is lost is placed once', async (app) => {
  await app.logIn('Ruth Bennett');
  await openSignup(app);
  await app.tap('signup-main-cardholder-additional-no');
  await app.text('Next').click();
  // The order reaches the sandbox but its answer doesn't reach the app. The receipt must appear
  // all the same, so a second attempt has to find the first order instead of placing another.
  app.sandbox.faults.add({ operation: 'CreateServiceOrder', kind: 'lost', times: 1 });
  await confirmOrder(app);

  // After a reload the app can rely only on what it has stored or what the sandbox tells it, and
  // signup must lead to the existing order.
  await app.page.reload();
  await app.tap('navigation-tab-Home');
  await app.phone((phone) => phone.emit('link', 'qv://cashback/signup'));
  await app.see(/3-5 working days after ordering your card/);
  const { wallets } = cardAccount(app.sandbox.world, findCustomer(app, 'Ruth'));
  if (wallets.length !== 1) throw new Error(`There are ${wallets.length} orders`);
});

journey('A second cardholder’s mobile number is changed with a code', async (app) => {
  await app.logIn('Jack Doyle');
  const path = 'qv://cashback/wallet/w-1015/card/w-1015-card-2/cardholder/details';
  await app.phone((phone, link) => phone.emit('link', link), path);
  await app.text('Add your mobile number').click();
  await app.element('password-verification-input').fill('sandbox');
  await app.text('Confirm').click();
  await app.element('edit-mobile-input').fill('07700 900998');
  await app.text('Next').click();
  await app.see('Enter the security code');
  // The message exists once the screen asks for the code, so that screen is awaited first. The
  // newest message is at the front of the list.
  const [message] = oneTimeCodes(app.sandbox.world).textMessages;
  await app.element('confirm-mobile-otp').fill(/\d{6}/.exec(message!.text)![0]);
  await app.text('Verify mobile number').click();
  await app.see('Your mobile number has been updated.');
  await app.text('Finish').click();
  await app.see('07700 900998');
});
