import assert from 'node:assert/strict';
import { journey } from './support';

journey('The app opens with default flags if the service is slow, and updates them later', async (app) => {
  app.sandbox.faults.add({ path: '/flags', kind: 'slow', ms: 9000 });
  await app.logIn();
  await app.see('Loading features...');
  await app.element('navigation-tab-Home').waitFor();
  // A flag adds the service tiles to Home.
  assert(!(await app.text('Broadband').isVisible()));
  await app.see('Broadband');
});

journey('The app opens at once with its defaults while the flag service is down', async (app) => {
  app.sandbox.faults.add({ path: '/flags', kind: 'drop' });
  await app.logIn();
  const start = Date.now();
  await app.element('navigation-tab-Home').waitFor();
  assert(Date.now() - start < 5000);
});

journey('A version that is too old asks the customer to update the app', async (app) => {
  await app.open();
  await app.see('Log in with password');
  const minimum = JSON.stringify({ min_android_app_version: '2.0.0' });
  await fetch(new URL('/sandbox/flags', app.page.url()), { method: 'POST', body: minimum });
  await app.page.reload();
  await app.see('Newer version available');
});
