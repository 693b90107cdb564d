/*
 * Starts the app while its flags are late, unavailable, refused or demanding a newer version. The
 * faults are placed in the sandbox at the point where the flag requests of interest are about to
 * be made, so what was requested earlier has to be finished or already stored.
 */
import assert from 'node:assert/strict';
import { crashReports } from '../support/crashReports';
import { journey } from './support';

journey('The app opens with default flags if the service is slow, and updates them later', async (app) => {
  await app.open();
  // Flag requests from the opening must be over, or they would take up the two places that are
  // held for the login.
  await app.settled();
  // The app requests its flags and those of its banner.
  const letGo = app.sandbox.faults.hold('/flags', 2);
  await app.logIn();
  await app.see('Loading features...');
  await app.element('navigation-tab-Home').waitFor();
  // A flag adds the service tiles to Home.
  assert(!(await app.text('Broadband').isVisible()));
  // The requests are let go only after the check above, which needs the default flags to be in
  // use.
  letGo();
  await app.see('Broadband');
});

journey('The app opens at once with its defaults while the flag service is down', async (app) => {
  app.sandbox.faults.add({ path: '/flags', kind: 'drop' });
  // Timers of a second and more never end, so that the app can't wait for the service.
  await app.page.addInitScript(() => {
    const { setTimeout } = window;
    // A delay of 999 still runs, while 1000 is never scheduled. The 0 returned for it belongs to
    // no timer, so clearing it does no harm.
    window.setTimeout = ((callback: () => void, delay = 0) =>
      delay < 1000 ? setTimeout(callback, delay) : 0) as typeof setTimeout;
  });
  await app.logIn();
  await app.element('navigation-tab-Home').waitFor();
});

journey('A start with stored flags reports why no new ones came', async (app) => {
  await app.logIn();
  // The first start has to store its flags before the service fails, or the reload would not be a
  // start with stored flags.
  await app.settled();
  app.sandbox.faults.add({ path: '/flags', kind: 'status' });
  await app.page.reload();
  await app.sent('/api/1/envelope/');
  await app.settled();
  const reports = crashReports(app.sandbox).flatMap(({ message }) => message ?? []);
  assert.deepEqual(reports, ['LoggedInFeatureFlagsProvider: The flag service answered 500']);
});

journey('A version that is too old asks the customer to update the app', async (app) => {
  await app.open();
  // The login screen shows that the app accepts its version before the minimum is raised, so the
  // later message comes from the new flag.
  await app.see('Log in with password');
  const minimum = JSON.stringify({ min_android_app_version: '2.0.0' });
  await fetch(new URL('/sandbox/flags', app.page.url()), { method: 'POST', body: minimum });
  await app.page.reload();
  await app.see('Newer version available');
});
