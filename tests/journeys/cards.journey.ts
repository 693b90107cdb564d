/*
 * Covers a card's life in the app: its details, activation, blocking, payments that need approval,
 * and consent for another company. Card data comes from the sandbox's world, so the screens are
 * compared with what the sandbox really holds. For payments, goShopping gives a pay function for
 * one card, and each payment gives a function that waits for a text in the shop. This way one
 * journey can follow both the app and the shop.
 */
import assert from 'node:assert/strict';
import { activationCode, askForConsent } from '../../sandbox/cashback/cards/data';
import { journey } from './support';
import { goShopping, openWallet, walletOf } from './support/card';

journey('The card’s number and PIN are visible for two minutes', async (app) => {
  await app.logIn();
  const wallet = walletOf(app, 'Alex');
  const { number, pin } = wallet.cards[0]!;
  await openWallet(app, wallet.id);
  await app.text('Cards').click();
  await app.text('Card details').click();
  await app.text('View card number').click();
  // A space follows each group of four digits that has another digit after it: 1111222233334444
  // becomes 1111 2222 3333 4444, with no space at the end.
  await app.see(number.replaceAll(/(\d{4})(?=\d)/g, '$1 '));
  // The countdown may have lost some seconds before it is read, so 1:59 is as good as 2:00.
  await app.see(/^(2:00|1:\d\d)$/);
  await app.text('View PIN').click();
  await app.see(pin);

  await app.phone((phone) => phone.set({ isAway: true }));
  await app.phone((phone) => phone.leaveFor(1));
  // The button has to be there again after the phone has been away, so the PIN must not have
  // stayed on the screen.
  await app.text('View PIN').click();
  await app.see(pin);
  // The phone's clock skips the full two minutes, so the journey doesn't have to wait for them.
  await app.phone((phone) => phone.set({ skippedMinutes: 2 }));
  await app.see('Block card');
});

journey(
  'A payment in a shop is approved from its message, and the next one declined from the wallet',
  async (app) => {
    await app.logIn();
    const wallet = walletOf(app, 'Alex');
    // The lock and the answer to its prompt are set before the wallet opens, because the enrolment
    // that follows may need them.
    await app.phone((phone) => phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' }));
    await openWallet(app, wallet.id);
    // The shop can ask for approval in the app only after this enrolment, so no payment may start
    // earlier.
    await app.sent('CbcEnrollForInAppChallenges');
    const pay = await goShopping(app, wallet.cards[0]!.number);

    let seeInShop = await pay({ merchant: 'Marlow Books', usage: 'ONLINE' });
    await seeInShop('Approve this payment in your app');
    await app.text('Approve £12.40 at Marlow Books?').click();
    await app.text('Approve payment').click();
    await app.see('Payment approved');
    await seeInShop('Approved. Thank you!');
    await app.text('Finish').click();

    // Each payment has its own function for the shop's texts. The old one would still look at the
    // first payment.
    seeInShop = await pay({ merchant: 'Corner Grocer', usage: 'ONLINE' });
    await app.text('Approve or decline this payment').click();
    await app.text('Decline payment').click();
    await app.see('Payment declined');
    await seeInShop('You declined this payment.');
  },
);

journey('A customer activates a new card and reads its PIN', async (app) => {
  await app.logIn('Omar');
  const card = walletOf(app, 'Omar').cards[0]!;
  await app.text('Cashback').click();
  await app.text('Activate your card').click();
  await app.tap(`cashback-card-activation-selection-${card.id}`);
  await app.text('Next').click();
  await app.element('cashback-card-activation-six-digit-input_0').click();
  // Only the first box was clicked. The digits come as single key presses, so the app has to move
  // the focus on after each one.
  await app.page.keyboard.type(activationCode(card));
  await app.text('Activate Card').click();
  await app.text('Get PIN').click();
  await app.see(card.pin);
  await app.text('Done').click();
  await app.see('One final thing...');
});

journey('A card that was blocked by keyboard declines the next payment', async (app) => {
  await app.logIn();
  const wallet = walletOf(app, 'Alex');
  await openWallet(app, wallet.id);
  await app.text('Cards').click();
  const pay = await goShopping(app, wallet.cards[0]!.number);
  await (
    await pay({ merchant: 'Marlow Books', usage: 'CONTACTLESS' })
  )('Paid');
  await app.element('cashback-cards-block-card_OFF').press('Space');
  // The end of the element's name tells the state of the switch. Without this wait, the next
  // payment could be made before the card is blocked.
  await app.element('cashback-cards-block-card_ON').waitFor();
  await (
    await pay({ merchant: 'Marlow Books', usage: 'CONTACTLESS' })
  )('Your card is blocked');
});

journey(
  'A touch that was meant for the last screen doesn’t give a company access to the account',
  async (app) => {
    await app.logIn();
    const { world } = app.sandbox;
    const session = askForConsent(world, world.customers[0]!, 'Penny Planner');
    const link = `qv://cashback/wallet/${walletOf(app, 'Alex').id}/open-banking/${session.id}/accept`;
    /** Whether a touch in the middle of the button would reach it, 150 ms after it is there and a second later. */
    const isReached = app.page.evaluate(async () => {
      const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
      const find = () => document.querySelector('[data-testid="open-banking-accept-consent-invite"]');
      // The search starts before the link is opened, so the 150 ms are counted from when the
      // button appears, to within about 10 ms.
      while (!find()) await pause(10);
      const isOpen = () => {
        const { x, y, width, height } = find()!.getBoundingClientRect();
        // The topmost element at the button's centre is the one that a touch would hit. If
        // something lies over the button, that element isn't inside it and the result is false.
        return find()!.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      };
      await pause(150);
      const early = isOpen();
      await pause(1000);
      return [early, isOpen()];
    });
    // The link comes after the evaluation has been started but not awaited. Awaiting it first
    // would never end, as the button wouldn't appear.
    await app.phone((phone, address) => phone.emit('link', address), link);
    assert.deepEqual(await isReached, [false, true]);
  },
);
