import { journey } from './support';
import type { Visit } from './support/visit';

/** Sends the app to the background and back. Returns whether the next frame shows the app's screens. */
const leaveFor = (app: Visit, minutes: number) =>
  app.phone(
    (phone, time) =>
      new Promise<boolean>((resolve) => {
        phone.leaveFor(time);
        requestAnimationFrame(() =>
          resolve(document.querySelector('[data-testid="navigation-tab-Home"]') !== null),
        );
      }),
    minutes,
  );

async function logInAndTurnOnLock(app: Visit) {
  await app.open();
  await app.phone((phone) => phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' }));
  await app.logIn();
  await app.tap('SecureAccessSetupConfirm');
  await app.element('navigation-tab-Home').waitFor();
}

journey('No link, reload or back key opens a locked app, and the third failure logs out', async (app) => {
  await logInAndTurnOnLock(app);
  if (!(await leaveFor(app, 4))) throw new Error('The app has locked too early');
  await app.phone((phone) => phone.set({ devicePrompt: 'refused' }));
  if (await leaveFor(app, 6)) throw new Error('The app was visible before it locked');
  await app.see('Try again');

  for (const path of ['/?root=googleWalletApp', '/e2eActions?do=login', '/bills', '/']) {
    await app.open(path);
    await app.see('Try again');
  }
  // The way back loads the page before. Until then, "Try again" is the one of this page.
  const loaded = app.page.waitForEvent('load');
  await app.phone((phone) => phone.pressBack());
  await loaded;
  await app.see('Try again');
  await app.text('Try again').click();
  await app.page.reload();
  await app.text('Try again').click();
  await app.see('Log in with password');

  await app.logIn();
  await app.see('Start using fingerprint');
});

journey('A link that arrives while the app is locked opens after the unlock', async (app) => {
  await logInAndTurnOnLock(app);
  await app.phone((phone) => phone.set({ devicePrompt: 'cancelled' }));
  await leaveFor(app, 6);
  await app.see('Try again');
  await app.phone((phone) => phone.emit('link', 'qv://bills'));
  await app.phone((phone) => phone.set({ devicePrompt: 'accepted' }));
  await app.text('Try again').click();
  await app.page.waitForURL('**/bills');
});
