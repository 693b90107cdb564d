/*
 * Sets up a Direct Debit with a corrected sort code, and checks where the browser's Back leads
 * from the form. The first journey goes through form, agreement and confirmation in that order,
 * and reads the result on the payments screen.
 */
import { journey } from './support';

journey('A customer sets up a Direct Debit after correcting the sort code, and sees it', async (app) => {
  await app.logIn();
  await app.text('Payments').click();
  await app.text('Set up a Direct Debit').click();
  await app.text('Continue').click();
  await app.element('direct-debit-setup-form-holder-input').fill('Alex Morgan');
  await app.element('direct-debit-setup-form-account-number-input').fill('3829 0041');
  const sortCode = app.element('direct-debit-setup-form-sort-code-input');
  await sortCode.pressSequentially('203415');
  // The field shows 20-34-15. Four steps left pass 5, 1, the dash and 4, Backspace removes the 3,
  // and 0 takes its place: 20-04-15. This works only if the cursor keeps its place while the field
  // formats the digits anew.
  for (const key of ['ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'ArrowLeft', 'Backspace', '0']) {
    await sortCode.press(key);
  }
  await sortCode.press('Enter');

  await app.text('Direct Debit Guarantee').click();
  await app.see(/3 working days in advance/);
  await app.tap('navigation-back-button');
  await app.tap('direct-debit-legal-agreement-checkbox');
  await app.tap('direct-debit-legal-agreement-continue-button');
  await app.see('20-04-15');
  await app.tap('direct-debit-confirm-confirmation-button');
  await app.text('Done').click();
  await app.see('****0041');
  await app.settled();
  // isVisible answers at once without waiting, so the app must have settled before it is asked.
  if (await app.text('Make a payment').isVisible()) throw new Error('The payment button is still there');
});

journey(
  "The browser's Back leads from a new Direct Debit to the payments, and then to their tab",
  async (app) => {
    await app.logIn();
    await app.text('Payments').click();
    await app.text('Set up a Direct Debit').click();
    await app.text('Continue').click();
    await app.see('Set up Direct Debit');
    await app.page.goBack();
    await app.see('Set up a Direct Debit');
    // The first step back has to be finished, or the second could start from a screen that is
    // still changing.
    await app.settled();
    await app.page.goBack();
    await app.see('Log me out');
  },
);
