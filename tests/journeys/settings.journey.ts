/*
 * Changes the customer's settings as a person would and checks that they last. Appearance and
 * paper bills are looked at again after the app has been opened anew, and a new password is proved
 * by a login with it. The mobile number needs a code, which is read from the sandbox's page of
 * text messages in a second tab. Wrong or cancelled first attempts come before the right ones, to
 * show that they leave nothing behind that blocks the customer.
 */
import assert from 'node:assert/strict';
import { journey } from './support';
import type { Visit } from './support/visit';

journey('A customer turns dark mode on, finds it on after a restart, and logs out', async (app) => {
  const background = () =>
    app.element('settings-more-screen').evaluate((element) => {
      let place: Element | null = element;
      // A transparent element shows what lies behind it, so the search climbs to the nearest
      // ancestor with a colour. If there is none, the result is null.
      while (place && getComputedStyle(place).backgroundColor === 'rgba(0, 0, 0, 0)')
        place = place.parentElement;
      return place && getComputedStyle(place).backgroundColor;
    });
  await app.logIn();
  await app.tap('navigation-tab-More');
  const light = await background();
  await app.tap('settings-more-app-settings-button');
  await app.text('Dark mode').click();
  await app.page.getByRole('radio', { name: 'On', exact: true }).click();
  await app.tap('navigation-back-button');
  await app.see('Turned on');
  await app.tap('navigation-back-button');
  const dark = await background();
  // Proves that the colour has changed, without which the comparison after the reload would mean
  // nothing.
  assert.notEqual(dark, light);

  await app.page.reload();
  await app.element('settings-more-screen').waitFor();
  assert.equal(await background(), dark);
  await app.tap('settings-more-screen-logout-button');
  await app.tap('settings-more-screen-logout-confirmation-button-action-LOG_OUT');
  await app.see('Log in with password');
});

/** The code of the newest text message. */
async function readCode({ page }: Visit) {
  // A second tab leaves the form in the first as it is, still waiting for the code.
  const texts = await page.context().newPage();
  await texts.goto(new URL('/servers/text-messages', page.url()).href);
  // Takes the first run of six digits from the first message on the page that mentions a security
  // code. It must be called after the code was requested.
  const [code] = /\d{6}/.exec(await texts.getByText('security code').first().innerText())!;
  await texts.close();
  return code!;
}

journey('A customer changes the mobile number after cancelling a first try', async (app) => {
  await app.logIn();
  await app.open('/account/update-mobile');
  await app.element('mobile-update-mobile-field').fill('+44 7700 900999');
  // Leaves the field, as a person would before pressing the button.
  await app.page.keyboard.press('Tab');
  await app.tap('mobile-update-submit-button');
  await app.see('Get code');
  // Several screens may have a Close button in the document. The last visible one is pressed.
  await app.page.getByLabel('Close').locator('visible=true').last().click();
  // The number is still in the form after the cancelling, so it's sent again without being typed.
  await app.tap('mobile-update-submit-button');
  await app.tap('otp-request-submit');
  await app.element('otp-verify-input').fill(await readCode(app));
  await app.tap('otp-verify-submit');
  await app.see('Mobile number updated');
});

journey('A customer changes the password, and logs in with the new one', async (app) => {
  // Fills all three fields each time, so it doesn't depend on what a refused attempt has left in
  // them.
  const change = async (current: string) => {
    await app.element('password-update-current-password-field').fill(current);
    await app.element('password-update-new-password-field').fill('Larkspur7');
    await app.element('password-update-repeated-password-field').fill('Larkspur7');
    await app.tap('password-update-submit-button');
  };
  await app.logIn();
  await app.open('/account/update-password');
  // A wrong current password must be refused. The same new password is then accepted with the
  // right one.
  await change('not this one');
  await app.see('Your current password is incorrect. Please check and try again.');
  await app.text('Ok').click();
  await change('sandbox');
  await app.see('Your password has been updated.');
  await app.text('Ok').click();
  await app.tap('navigation-tab-More');
  await app.tap('settings-more-screen-logout-button');
  await app.tap('settings-more-screen-logout-confirmation-button-action-LOG_OUT');
  await app.text('Log in with password').click();
  const page = app.page.frameLocator('iframe');
  // The old password isn't tried again. Reaching the dashboard shows that the new one counts.
  await page.getByLabel('Password').fill('Larkspur7');
  await page.getByRole('button', { name: 'Log in', exact: true }).click();
  await app.element('dashboard-screen').waitFor();
});

journey('Paper bills are still selected after a restart', async (app) => {
  const open = () => app.open('/billing-preferences');
  // Gives the attribute's text, so the result is compared with the word `true` and not with a
  // boolean.
  const isPaper = () =>
    app.page
      .getByRole('radio', { name: /Paper bills/ })
      .first()
      .getAttribute('aria-checked');
  await app.logIn();
  await open();
  await app.text('Paper bills £4/bill').click();
  await app.tap('billing-preference-submit');
  await app.tap('updated-preferences-done');
  // Opens the address again, so the choice has to come from what was saved and not from the form
  // that was just filled in.
  await open();
  await app.see('Paper bills £4/bill');
  assert.equal(await isPaper(), 'true');
});
