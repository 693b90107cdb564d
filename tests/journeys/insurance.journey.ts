import assert from 'node:assert/strict';
import { journey } from './support';

journey('A customer calls the claims line from a policy, and saves a document', async (app) => {
  await app.logIn('Hana Novak');
  await app.tap('navigation-tab-Services');
  await app.text('Insurance').click();
  await app.text('Boiler & Home Cover').click();
  await app.tap('claims-number');
  assert.equal(await app.phone((phone) => phone.state.lastDialled), '08000000002');
  await app.text('Insurance Product Information').click();
  await app.page.locator('[data-testid=policy-document] canvas').first().waitFor();
  await app.tap('policy-document-share');
  // Anybody with a document's address can read it, so it must not be in events or crash reports.
  const told = JSON.stringify(
    app.sandbox.log.list().filter(({ service }) => /analytics|crash/.test(service)),
  );
  assert.doesNotMatch(told, /policy-documents\/\w/);
});

journey('A customer saves a quote, returns to it and buys the policy', async (app) => {
  const follow = (path: string) =>
    app.phone((phone, link) => phone.emit('link', link), `qv://services/insurance/home_insurance/${path}`);
  await app.logIn();
  await follow('policies');
  await app.tap('get-quote-button');
  const page = app.page.frameLocator('iframe');
  await page.getByRole('button', { name: 'Get my price' }).click();
  const price = await page.getByText(/Your quote number is/).textContent();
  await page.getByText('Save and exit').click();
  await app.see('Protect what matters most with our 5-star cover');

  const [, quote] = /number is (\w+)/.exec(price!)!;
  await follow(`quote?quoteId=${quote}`);
  await page.getByRole('button', { name: 'Buy this cover' }).click();
  await page.getByText('See my policies').click();
  await follow('policies');
  await app.see('Buildings & Contents');
});

journey('A renewal date that is near leads to a quote, and a later one to thanks', async (app) => {
  const inDays = (days: number) => {
    const [year, month, day] = new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10).split('-');
    return `${day}${month}${year}`;
  };
  const open = () =>
    app.phone((phone) => phone.emit('link', 'qv://home/account/home-insurance-renewal-date'));
  await app.logIn();
  await open();
  await app.element('renewal-date-input').pressSequentially(inDays(200));
  await app.tap('renewal-date-submit-button');
  await app.see("Thank you. We'll be in touch as your renewal approaches.");
  await app.text('Ok').click();
  await open();
  await app.element('renewal-date-input').pressSequentially(inDays(20));
  await app.tap('renewal-date-submit-button');
  await app.text('Get a quote').click();
  await app.page.frameLocator('iframe').getByText('Your Home Insurance quote').waitFor();
});
