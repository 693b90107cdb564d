/*
 * Checks which pages in the app's web view get the customer's session and which get no token.
 * After login a page is opened by link, path or address, and seeSession waits for the name that
 * the page itself has found, with 'Nobody' expected where no token may arrive. checkThirdParties
 * then searches the sandbox's request log. It has to run after seeSession, because a page that
 * hasn't loaded yet has left no requests to judge.
 */
import { openWith } from './probe';
import { journey } from './support';
import { walletOf } from './support/card';
import type { Phone, Visit } from './support/visit';

/** Waits until the web view's page has found this customer's session, by cookie and by storage. */
async function seeSession({ page }: Visit, name: string) {
  // A handle is passed instead of the state itself, so that each poll reads the page's current
  // values and not a copy made once.
  const phone = await page.evaluateHandle<Phone>('__phone');
  await page.waitForFunction(
    ([{ state }, expected]) =>
      state.pageSession?.cookie === expected && state.pageSession.storage === expected,
    [phone, name] as const,
  );
}

/** Third-party pages are on 127.0.0.1. No request to them may contain a token that the app has used. */
function checkThirdParties({ sandbox }: Visit) {
  const entries = sandbox.log.list();
  // A request without a Bearer header gives an empty array, which flatMap drops, so the list holds
  // real tokens only.
  const tokens = entries.flatMap(
    ({ headers }) => /^Bearer (.+)/.exec(headers.authorization ?? '')?.[1] ?? [],
  );
  const thirdParties = entries.filter(({ headers }) => headers.host!.startsWith('127.0.0.1'));
  // An empty list on either side would let the comparison below pass without having compared
  // anything.
  if (thirdParties.length === 0 || tokens.length === 0) throw new Error('Nothing to compare in the log');
  // Whole log entries are searched as text, so a token is found in whichever logged field it
  // appears.
  const sent = JSON.stringify(thirdParties);
  if (tokens.some((token) => sent.includes(token))) throw new Error('A third party has received a token');
}

journey("The pages of the account website look like the app's own screens", async (app) => {
  await app.logIn();
  for (const [link, heading] of [
    ['qv://services/mobile', 'Your mobile'],
    ['qv://services/broadband/add-service', 'Choose your broadband'],
    ['qv://services/insurance/boiler_insurance/quote', 'Your Boiler & Home Cover quote'],
    ['qv://account/upgrade-sim', 'Choose your new SIM'],
  ]) {
    await app.phone((phone, address) => phone.emit('link', address), link);
    // The loop opens several pages in turn, so only the iframe that is visible now may match.
    const page = app.page.locator('iframe:visible').contentFrame();
    await page.getByRole('heading', { name: heading }).waitFor();
    // A part that doesn't exist counts as hidden too. That is why the heading comes first: it
    // proves that the page has been drawn.
    for (const part of ['.navbar', '.footer']) await page.locator(part).waitFor({ state: 'hidden' });
  }
});

journey("An account page opens logged in, and doesn't reload when the tokens are refreshed", async (app) => {
  await app.logIn();
  await app.open('/account/upgrade-sim');
  await seeSession(app, 'Alex Morgan');

  const frame = app.page.frames().at(-1)!;
  // The title is changed only in the living document. A reload would bring back the page's own
  // title, which the last line of the journey would notice.
  await frame.evaluate(() => (document.title = 'Typed and not yet sent'));
  // These headers hold the token from before the refresh, for the loop below to compare with.
  const { headers } = await app.sent('WhoAmI');
  await app.page.emulateMedia({ colorScheme: 'dark' });
  // The failed query makes the app refresh its tokens.
  app.sandbox.faults.add({ operation: 'WhoAmI', kind: 'error', code: 'UNAUTHENTICATED', times: 1 });
  // The fault has to be in place before the phone is online again, because it hits a single
  // WhoAmI. A later one must then carry the new token.
  await app.phone((phone) => phone.set({ isOffline: true }));
  await app.phone((phone) => phone.set({ isOffline: false }));
  while ((await app.sent('WhoAmI')).headers.authorization === headers.authorization) {
    await app.page.waitForTimeout(100);
  }
  // A reload that the new token sets off could come a little later, so the title is read only once
  // the app is quiet.
  await app.settled();
  if ((await frame.title()) !== 'Typed and not yet sent') throw new Error('The page was loaded again');
});

journey('An account page that redirects to a third party sends no token there', async (app) => {
  await app.logIn();
  await app.open('/account/upgrade-sim');
  await seeSession(app, 'Alex Morgan');
  // This address redirects to a third-party page.
  await app.page
    .frames()
    .at(-1)!
    .evaluate(() => location.assign('/servers/my-account/offers'));
  // 'Nobody' shows that the redirect has ended on a page without a session, so its requests are in
  // the log by now.
  await seeSession(app, 'Nobody');
  checkThirdParties(app);
});

journey(
  'A page of the public website opens without a token, and can be closed after it has failed',
  async (app) => {
    await app.logIn();
    await app.open('/home/incentives/refer-a-friend/terms-and-conditions');
    await seeSession(app, 'Nobody');
    checkThirdParties(app);

    // The fault is set before the tap, so the page fails on its first load and the close button is
    // tried on the error screen.
    app.sandbox.faults.add({ path: '/legal/terms-conditions', kind: 'status' });
    await app.open(`/cashback/wallet/${walletOf(app).id}/magic`);
    await app.text('Terms and conditions').click();
    await app.see('Something went wrong');
    await app.tap('browser-close');
    await app.see('How it works');
  },
);

journey('A third-party page gets no token, even if the screen wants to send one', async (app) => {
  await app.open();
  // Both host names lead to the same server, but to the browser they are different origins. The
  // page is therefore a third party to the app, while its requests still appear in the sandbox's
  // log.
  const address = new URL('/servers/my-account', app.page.url()).href.replace('localhost', '127.0.0.1');
  await openWith(app, { address });
  await app.logIn();
  await seeSession(app, 'Nobody');
  checkThirdParties(app);
});
