/*
 * Lets a customer's tokens expire and checks that the app renews them quietly and only once. The
 * sandbox ends the sessions, a reload or a restored connection makes the app ask again, and the
 * log shows how often it requested tokens. A count is right only if the app has settled, or the
 * log was cleared, before the tokens expire or the page reloads.
 */
import { sessions } from '../../sandbox/identity/sessions';
import { openWith } from './probe';
import { journey } from './support';
import type { Visit } from './support/visit';

/** Drops and restores the connection, after which the app sends a query about the session. */
async function askAgain({ phone }: Visit) {
  await phone((played) => played.set({ isOffline: true }));
  await phone((played) => played.set({ isOffline: false }));
}

const tokenRequests = ({ sandbox }: Visit) =>
  sandbox.log.list().filter(({ name }) => name === '/token').length;

journey('Expired tokens are refreshed once, without a screen for it', async (app) => {
  await app.logIn();
  await app.element('navigation-tab-Home').waitFor();
  // A late request of the page that is left would refresh the tokens too.
  await app.settled();
  const before = tokenRequests(app);
  sessions(app.sandbox.world).expireAll();
  await app.page.reload();
  await app.element('navigation-tab-Home').waitFor();
  await app.settled();
  const requests = tokenRequests(app) - before;
  if (requests !== 1) throw new Error(`The tokens were refreshed ${requests} times`);
});

journey('Ten queries with an expired token refresh it once, and all get their data', async (app) => {
  await openWith(app, { cards: 10 });
  await app.logIn();
  const answers = app.page.getByText('Account 40071234');
  await answers.nth(9).waitFor();
  await app.settled();
  sessions(app.sandbox.world).expireAll();
  // With an empty log, the counts below need no earlier value to subtract.
  app.sandbox.log.clear();
  await app.page.reload();
  await answers.nth(9).waitFor();
  const asked = app.sandbox.log.list().filter(({ name }) => name === 'GetAccountDetails').length;
  const renewals = tokenRequests(app);
  // Ten queries are refused for their expired token and then sent again, which makes at least 20.
  // All of them must share one refresh.
  if (asked < 20 || renewals !== 1) throw new Error(`${asked} queries and ${renewals} refreshes`);
});

journey('A customer stays logged in while the identity service is down', async (app) => {
  await app.logIn();
  await app.element('navigation-tab-Home').waitFor();
  sessions(app.sandbox.world).expireAll();
  // The service fails with 503, which says nothing about the customer's tokens, so it's no reason
  // to log out.
  app.sandbox.faults.add({ path: '/token', kind: 'status', status: 503 });
  await askAgain(app);
  await app.see('Sorry, we were unable to restore your session. Please try again.');
  await app.see('Retrying...');
  // The fault must be gone before the button is pressed, or the new attempt would fail as well.
  app.sandbox.faults.clear();
  await app.tap('no-internet-screen-ok');
  await app.element('navigation-tab-Home').waitFor();
});
