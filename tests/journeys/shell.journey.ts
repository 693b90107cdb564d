import assert from 'node:assert/strict';
import { crashReports } from '../support/crashReports';
import { journey } from './support';

journey('An unknown link opens a screen with a way Home, and is reported once', async (app) => {
  await app.logIn();
  await app.open('/no-such-page');
  await app.see('Sorry, something went wrong');
  await app.tap('not-found-screen-home');
  await app.page.waitForURL('**/home/dashboard');
  await app.sent('/api/1/envelope/');
  await app.settled();
  const reports = crashReports(app.sandbox).map(({ message, extra }) => [message, extra?.path]);
  assert.deepEqual(reports, [['Screen not found', '/no-such-page']]);
});

journey('A new customer waits until the account is set up', async (app) => {
  await app.logIn('Nia Okafor');
  await app.see('Thank you for joining us!');
  await app.tap('account-refetch');
  await app.see('Thank you for joining us!');
});
