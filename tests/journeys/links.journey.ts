import { journey } from './support';

journey('A link opened while logged out opens its page after the login', async (app) => {
  await app.open('/bills');
  await app.see('Please log in to open this page.');
  await app.logIn();
  await app.page.waitForURL('**/bills');
});
