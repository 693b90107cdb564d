import { journey } from './support';

journey('A customer logs in, and is still logged in after a reload', async (app) => {
  await app.logIn();
  await app.page.reload();
  await app.element('navigation-tab-Home').waitFor();
});

journey('A customer whose tokens are refused logs in again', async (app) => {
  await app.logIn();
  app.sandbox.reset();
  await app.page.reload();
  // The first refused refresh shows the session-expired screen. A second one logs out at once.
  const landing = app.text('Log in with password');
  const expired = app.element('session-expired-screen-login-button');
  while (!(await landing.isVisible())) await expired.click({ timeout: 500 }).catch(() => {});
  await app.logIn();
});
