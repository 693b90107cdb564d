import { journey } from './support';

journey('A newcomer logs in, and is still logged in after a reload', async (app) => {
  await app.logIn();
  await app.page.reload();
  await app.element('navigation-tab-Home').waitFor();
});

journey('A customer whose tokens are refused learns it and logs in again', async (app) => {
  await app.logIn();
  app.sandbox.reset();
  await app.page.reload();
  await app.see('Session expired');
  await app.tap('session-expired-screen-login-button');
  await app.see('Log in with password');
  await app.logIn();
});
