import { journey } from './support';

journey('A link opened while logged out opens its page after the login', async (app) => {
  await app.open('/bills');
  await app.see('Please log in to open this page.');
  await app.logIn();
  await app.page.waitForURL('**/bills');
});

journey('Reload, back and forward keep the screen, but not for the next customer', async (app) => {
  await app.logIn();
  await app.tap('navigation-tab-Services');
  await app.tap('service-tab-broadband');
  await app.page.waitForURL('**/services/broadband');
  await app.page.reload();
  await app.tap('navigation-back-button');
  await app.element('service-tab-broadband').waitFor();
  await app.tap('service-tab-broadband');
  await app.page.goBack();
  await app.page.waitForURL('**/services');
  await app.page.goForward();
  await app.page.waitForURL('**/services/broadband');

  // This screen has a log-out button of its own, so the address is still that of the last screen.
  app.sandbox.faults.add({ operation: 'GetAccountDetails', kind: 'error', message: 'AccountProcessing' });
  await app.phone((phone) => phone.emit('link', 'qv://Account'));
  await app.page.getByRole('button', { name: 'Log out' }).click();
  await app.text('Logout').click();
  app.sandbox.faults.clear();
  await app.see('Log in with password');
  await app.page.goBack();
  await app.page.waitForURL(/:\d+\/$/);
  await app.page.reload();
  await app.logIn('Sam Reed');
  await app.page.waitForURL('**/home/dashboard');
  for (let steps = 0; steps < 2; steps += 1) {
    await app.page.goBack();
    await app.page.reload();
    await app.page.waitForURL('**/home/dashboard');
  }
});

journey('After the way back, the address is that of the screen in front', async (app) => {
  await app.logIn();
  await app.tap('service-tile-broadband');
  await app.page.waitForURL('**/services/broadband');
  await app.tap('navigation-back-button');
  await app.page.waitForURL('**/home/dashboard');

  for (let times = 0; times < 2; times += 1) {
    await app.phone((phone) => phone.emit('link', 'qv://services/broadband'));
    await app.page.waitForURL('**/services/broadband');
    await app.tap('navigation-back-button');
    await app.page.waitForURL('**/services');
    await app.tap('navigation-tab-Home');
    await app.page.waitForURL('**/home/dashboard');
  }
});
