/*
 * Pays bills with saved and new cards, and checks that money is taken once or not at all when the
 * bank, the network or the customer does something unexpected. The path is the same throughout:
 * open the form, choose or add a card, confirm, and answer on the bank's page, which lies in a
 * frame. What the screen says is compared with the payments in the sandbox's own world. Faults are
 * added to the sandbox just before the request that they should hit.
 */
import { billing } from '../../sandbox/bills/data';
import { payments } from '../../sandbox/payments/data';
import { journey } from './support';
import type { Visit } from './support/visit';

/**
 * A frame locator is looked up anew at each use, so it also finds the bank's page of a second
 * attempt.
 */
const bankPage = ({ page }: Visit) => page.frameLocator('[data-testid=ThreeDSScreen]');
/**
 * Reads the first customer of the sandbox's world, so it fits only journeys that log in as that
 * customer.
 */
const accountOf = ({ sandbox }: Visit) => billing(sandbox.world, sandbox.world.customers[0]!);

/** Opens the payment form from Home. */
async function openForm(app: Visit) {
  await app.logIn();
  await app.text('Payments').click();
  await app.tap('make-a-payment');
  await app.see(/^Total due/);
}

/** Types a new debit card into the vendor's fields. */
async function addCard(app: Visit, number: string) {
  // The number and the security code sit in frames of their own inside the card page, and are
  // typed key by key. The form is left unsent, and the returned frame lets the caller press
  // Continue or correct a field.
  await app.tap('add-new-card');
  const page = app.page.frameLocator('[data-testid=card-page]');
  await page.locator('#full_name').fill('Alex Morgan');
  await page.frameLocator('#spreedly-number iframe').locator('input').pressSequentially(number);
  await page.locator('#expiry_date').fill('11/2039');
  await page.frameLocator('#spreedly-cvv iframe').locator('input').pressSequentially('123');
  return page;
}

/**
 * Needs a form with a card already chosen. It ends when the bank asks for approval, so the payment
 * is started but no money is taken yet.
 */
async function payNow(app: Visit) {
  await app.tap('review-summary');
  await app.tap('BillPaymentConfirmationScreenSubmit');
  await bankPage(app).getByText('Approve your payment').waitFor();
}

/**
 * Looks once and doesn't wait. Call it only after the screen has shown the outcome, or a payment
 * that is still on its way is missed.
 */
function expectPayments(app: Visit, count: number) {
  const taken = accountOf(app).payments.length;
  if (taken !== count) throw new Error(`${taken} payments were taken, not ${count}`);
}

journey(
  'A customer pays a part of the bill with a new card, after the bank has refused it once',
  async (app) => {
    // Taken before the payment, as the total at the end is worked out from the old balance.
    const { balancePence } = accountOf(app);
    await openForm(app);
    await app.element('payment-amount').fill('100');
    const page = await addCard(app, '5105105105105100');

    // A change to dark mode must not clear the form.
    await app.page.emulateMedia({ colorScheme: 'dark' });
    await app.settled();
    await page.getByRole('button', { name: 'Continue' }).click();
    await app.see('****5100');

    await payNow(app);
    await bankPage(app).getByRole('button', { name: 'Decline' }).click();
    await app.see('Bill payment rejected');
    await app.text('Ok').click();
    // The refusal must leave no payment behind. The count after the second attempt would otherwise
    // be 2.
    expectPayments(app, 0);

    // After a refusal the customer should be able to pay again without filling in the form, so the
    // next attempt starts right here with the same card.
    if ((await app.element('payment-amount').inputValue()) !== '100') throw new Error('The amount is gone');
    await payNow(app);
    await bankPage(app).getByRole('button', { name: 'Approve' }).click();
    await app.see(/^Thank you for your successful payment/);
    await app.text('Ok').click();
    expectPayments(app, 1);

    await app.tap('make-a-payment');
    // The form takes pounds and the balance is in pence: 100 pounds are 10,000 pence. A balance of
    // 25,000 pence leaves 15,000, shown as £150.00.
    await app.see(`Total due: £${((balancePence - 10_000) / 100).toFixed(2)}`);
    const card = '5105105105105100';
    // Turning the body into text finds the number at any depth. Only requests to the card vendor
    // may contain it.
    const told = app.sandbox.log.list().filter(({ body }) => JSON.stringify(body).includes(card));
    if (told.some(({ service }) => service !== 'card-vendor')) throw new Error('The card number has leaked');
  },
);

journey('A card that the vendor refuses can be corrected', async (app) => {
  await openForm(app);
  const page = await addCard(app, '4999999999999996');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByText("This card can't be used for payments").waitFor();
  const number = page.frameLocator('#spreedly-number iframe').locator('input');
  // Typing adds to what is in the field, so the refused number has to be removed first. The name,
  // date and code stay as they were.
  await number.fill('');
  await number.pressSequentially('4111111111111111');
  await page.getByRole('button', { name: 'Continue' }).click();
  await app.see('****1111');
});

journey("The card page can be tried again when the vendor's script didn't load", async (app) => {
  // Fails one request only, so that the second attempt can load the script.
  app.sandbox.faults.add({ path: '/card-vendor/script.js', kind: 'status', times: 1 });
  await openForm(app);
  await app.tap('add-new-card');
  await app.text('Try again').click();
  await app.page.frameLocator('[data-testid=card-page]').getByText('Name on card').waitFor();
});

journey("A payment without a response from the bank isn't repeated by a reload", async (app) => {
  await openForm(app);
  await app.tap('PAYMENT_METHOD-card-1');
  await payNow(app);
  await bankPage(app).getByText('What else a bank may do').click();
  // The bank has the money, but the app never hears of it. This is the state in which a second
  // payment would charge the customer twice.
  await bankPage(app).getByRole('button', { name: 'Take the money and say nothing' }).click();
  await bankPage(app).getByText('Thank you').waitFor();
  // The reload clears the page's memory, so the warning below can't depend on anything that was
  // held only there.
  await app.page.reload();

  // The reload doesn't open the payment form again.
  await app.text('Payments').click();
  await app.tap('make-a-payment');
  await app.element('payment-amount').fill('20');
  await app.tap('PAYMENT_METHOD-card-1');
  await app.tap('review-summary');
  // `payNow` isn't used here, because it waits for the bank's page, and this time the app must
  // stop before that.
  await app.tap('BillPaymentConfirmationScreenSubmit');
  await app.see(/^We don't know whether your payment of £[\d.]+ at/);
  await app.text('See balance').click();
  await app.see('Bills');
  expectPayments(app, 1);
});

journey("The browser's Forward doesn't repeat a payment", async (app) => {
  await openForm(app);
  await app.tap('PAYMENT_METHOD-card-1');
  await payNow(app);
  await bankPage(app).getByRole('button', { name: 'Approve' }).click();
  await app.text('Ok').click();
  // Going forward from the newest entry does nothing, so a step too many is harmless. Settling
  // after each step gives a repeated payment time to start.
  for (let step = 0; step < 3; step += 1) {
    await app.page.evaluate(() => history.forward());
    await app.settled();
  }
  await app.see('Payment summary');
  // Counts the payments that were started, whether or not they were approved. `expectPayments`
  // would overlook one that still waits for the bank.
  const started = payments(app.sandbox.world).size;
  if (started !== 1) throw new Error(`${started} payments were started`);
});

journey(
  'A payment whose first response is lost takes no money, and the app says that it is unconfirmed',
  async (app) => {
    // Has no `times`, so a request that is sent again loses its response too. The next journey
    // limits the same fault to one request.
    app.sandbox.faults.add({ operation: 'MakePayment', kind: 'lost' });
    await openForm(app);
    await app.tap('PAYMENT_METHOD-card-1');
    await app.tap('review-summary');
    await app.tap('BillPaymentConfirmationScreenSubmit');
    await app.see('Payment not confirmed');
    expectPayments(app, 0);
  },
);

journey('A payment is started once if the browser resends its request', async (app) => {
  app.sandbox.faults.add({ operation: 'MakePayment', kind: 'lost', times: 1 });
  await openForm(app);
  await app.tap('PAYMENT_METHOD-card-1');
  await payNow(app);
  const sent = app.sandbox.log.list().filter(({ name }) => name === 'MakePayment').length;
  const started = payments(app.sandbox.world).size;
  // Two requests prove that the first was sent again, and one payment that the sandbox took both
  // for the same. With a single request the journey would have tested nothing.
  if (sent !== 2 || started !== 1) throw new Error(`${sent} requests have started ${started} payments`);
});

journey('A payment is taken once if the response to its approval is lost', async (app) => {
  await openForm(app);
  await app.tap('PAYMENT_METHOD-card-1');
  await payNow(app);
  // The id exists only once the payment is started, so the fault can't be added any earlier.
  const [paymentId] = payments(app.sandbox.world).keys();
  app.sandbox.faults.add({ path: `/bank/${paymentId}`, kind: 'lost' });
  await bankPage(app).getByRole('button', { name: 'Approve' }).click();
  await app.see('Payment not confirmed');
  // The approval has arrived and only its response was lost. With the fault gone, a new check
  // finds the payment that was taken.
  app.sandbox.faults.clear();
  await app.text('Check again').click();
  await app.see(/^Thank you for your successful payment/);
  expectPayments(app, 1);
});
