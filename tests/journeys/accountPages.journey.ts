import { openWith } from './probe';
import { journey } from './support';
import { walletOf } from './support/card';
import type { Visit } from './support/visit';

/** What the page in the view knows of the session. */
async function seeSession({ page }: Visit, name: string) {
  const view = page.frameLocator('iframe');
  await view.locator('#cookie-session', { hasText: name }).waitFor({ state: 'attached' });
  await view.locator('#storage-session', { hasText: name }).waitFor({ state: 'attached' });
}

/** The machine's other name stands for strangers. None of them may see a token that the app has ever used. */
function checkStrangers({ sandbox }: Visit) {
  const entries = sandbox.log.list();
  const tokens = entries.flatMap(
    ({ headers }) => /^Bearer (.+)/.exec(headers.authorization ?? '')?.[1] ?? [],
  );
  const strangers = entries.filter(({ headers }) => headers.host!.startsWith('127.0.0.1'));
  if (strangers.length === 0 || tokens.length === 0) throw new Error('There is nothing to compare');
  const sent = JSON.stringify(strangers);
  if (tokens.some((token) => sent.includes(token))) throw new Error('A stranger has received a token');
}

journey("An account page opens in the customer's session, and stays as it is", async (app) => {
  await app.logIn();
  await app.open('/account/upgrade-sim');
  await seeSession(app, 'Alex Morgan');

  const frame = app.page.frames().at(-1)!;
  await frame.evaluate(() => (document.title = 'Typed and not yet sent'));
  const { headers } = await app.sent('WhoAmI');
  await app.page.emulateMedia({ colorScheme: 'dark' });
  // New tokens, as they come halfway through the life of the old ones.
  app.sandbox.faults.add({ operation: 'WhoAmI', kind: 'error', code: 'UNAUTHENTICATED', times: 1 });
  await app.phone((phone) => phone.set({ isOffline: true }));
  await app.phone((phone) => phone.set({ isOffline: false }));
  while ((await app.sent('WhoAmI')).headers.authorization === headers.authorization) {
    await app.page.waitForTimeout(100);
  }
  await app.page.waitForTimeout(300);
  if ((await frame.title()) !== 'Typed and not yet sent') throw new Error('The page was loaded again');
});

journey('Where an account page leads to somebody else, the session stays behind', async (app) => {
  await app.logIn();
  await app.open('/account/upgrade-sim');
  await seeSession(app, 'Alex Morgan');
  // This address sends the view on to a page that isn't the supplier's.
  await app.page
    .frames()
    .at(-1)!
    .evaluate(() => location.assign('/my-account/offers'));
  await seeSession(app, 'Nobody');
  checkStrangers(app);
});

journey(
  'A page of the public website opens without the session, and closes if it has failed',
  async (app) => {
    await app.logIn();
    await app.open('/home/incentives/refer-a-friend/terms-and-conditions');
    await seeSession(app, 'Nobody');
    checkStrangers(app);

    app.sandbox.faults.add({ path: '/legal/terms-conditions', kind: 'status' });
    await app.open(`/cashback/wallet/${walletOf(app).id}/magic`);
    await app.text('Terms and conditions').click();
    await app.see('Something went wrong');
    await app.tap('browser-close');
    await app.see('How it works');
  },
);

journey("A stranger's page gets no token, even if a screen asks for it", async (app) => {
  await app.open();
  const address = new URL('/my-account', app.page.url()).href.replace('localhost', '127.0.0.1');
  await openWith(app, { address });
  await app.logIn();
  await seeSession(app, 'Nobody');
  checkStrangers(app);
});
