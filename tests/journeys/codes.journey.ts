/*
 * Tries the one-time code that guards the referral screen: a wrong code, then the right one, and
 * in the second journey so many wrong ones that a new code is needed. The right code is read from
 * the sandbox's page of text messages, as a customer would read it on a phone.
 */
import { journey } from './support';

const READ_AT = '/servers/text-messages';

journey('A screen that needs a one-time code opens once the code is entered', async (app) => {
  await app.logIn('Sam Reed');
  await app.open('/home/incentives/refer-a-friend');
  await app.text('Get code').click();

  await app.element('otp-verify-input').fill('000000');
  await app.tap('otp-verify-submit');
  await app.see('Submitted code is incorrect.');
  await app.text('Ok').click();

  // The messages open in a second page, so the app keeps its place at the code screen.
  const texts = await app.page.context().newPage();
  await texts.goto(new URL(READ_AT, app.page.url()).href);
  const [code] = /\d{6}/.exec(await texts.getByText('security code').first().innerText())!;
  await texts.close();
  await app.element('otp-verify-input').fill(code);
  await app.tap('otp-verify-submit');
  await app.see(/ref\/customer\/sam/);
});

journey('After too many wrong tries, the customer gets a new code', async (app) => {
  await app.logIn('Sam Reed');
  await app.open('/home/incentives/refer-a-friend');
  await app.text('Get code').click();
  // The six tries are 000000 to 000005. The first five are called incorrect, and the sixth meets
  // the limit.
  for (let tries = 0; tries < 6; tries += 1) {
    await app.element('otp-verify-input').fill(`00000${tries}`);
    await app.tap('otp-verify-submit');
    await app.see(tries < 5 ? 'Submitted code is incorrect.' : /Please try again later/);
    await app.text('Ok').click();
  }
  // 'Get code' has already caused a request to the same path. With an empty log, only the one from
  // 'Resend code' can match.
  app.sandbox.log.clear();
  await app.text('Resend code').click();
  await app.sent('/otp/issue');
});
