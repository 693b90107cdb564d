/*
 * Drives the whole app from the login button to the home tab, with a sandbox in the place of the
 * identity service. A test opens the web page, posts the customer's password to get a redirect,
 * and makes the web view leave for it. Faults slow down, spoil or hold the token request, and the
 * request log shows whether a code was exchanged.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { sessions } from '@sandbox/identity/sessions';
import { loadWholeApp } from '@tests/support/loadWholeApp';
import { testSandbox } from '@tests/support/sandbox';
import { webPage } from '@tests/support/webPage';
import { settled } from '@tests/support/settled';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { sharedStore } from '@/core/platform/shared-storage';
import { App } from '@/shell/App';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { accountAtom } from '@/core/session/state/account';
import { accessTokenAtom, isLoggedInAtom } from '@/core/session/state/auth';
import { DEFAULT_MESSAGE } from './loginErrorText';

const sandbox = testSandbox();
loadWholeApp();
/**
 * A function, so that an expectation reads the log as it stands at that moment.
 */
const tokenRequests = () => sandbox.log.list().filter(({ path }) => path.startsWith('/token'));
const press = (label: string) => act(async () => fireEvent.click(screen.getByText(label)));
const leaveTo = (url: string) => webPage(screen.getByTitle('Web page')).tell('leave', { url });

/**
 * Renders the app only if the login button isn't there yet. A test can thus call this again after
 * going back, without mounting a second app.
 */
async function openLogin() {
  if (!screen.queryByText('Log in with password')) render(<App />);
  await press('Log in with password');
}

/** Logs in on the identity service's page. Returns the redirect address to the app. */
async function logInOnPage() {
  // The page's address carries this attempt's code challenge, so the form is posted to exactly
  // that address.
  const { email, password } = sandbox.world.customers[0]!;
  const { src } = screen.getByTitle<HTMLIFrameElement>('Web page');
  const answer = await fetch(src, { method: 'POST', body: new URLSearchParams({ email, password }) });
  return answer.headers.get('location')!;
}

beforeEach(() => phone.reset());
afterEach(() => act(logout));

test('The login page’s code is exchanged for tokens once, and opens the app with the customer’s account', async () => {
  await openLogin();
  const redirect = await logInOnPage();
  // The delay keeps the first exchange under way while the redirect is reported a second time.
  sandbox.faults.add({ path: '/token', kind: 'slow', ms: 100 });
  // Some web views report a load more than once.
  await webPage(screen.getByTitle('Web page')).tell('leave', { url: redirect }, 2);
  await screen.findByTestId('navigation-tab-Home');
  expect(tokenRequests()).toHaveLength(1);
  expect(sharedStore().read('tokens')).toContain(store.get(accessTokenAtom));
  const { id: accountId, accountNumber } = sandbox.world.customers[0]!;
  await waitFor(() => expect(store.get(accountAtom)).toEqual({ accountId, accountNumber }));
});

// The refusal also has a code and a state, which shows that the error is looked at first. The bare
// address has no query, so all three values are null. The last row does reach onLoginCallback,
// where its state differs from the app's version.
test.each([
  ['a refusal', 'larkspire://login?error=access_denied&code=1&state=1.0.0', 'access_denied'],
  ['no code', 'larkspire://login', DEFAULT_MESSAGE],
  ["another attempt's state", 'larkspire://login?code=1&state=2.0.0', DEFAULT_MESSAGE],
])(
  'After a redirect with %s, no tokens are requested and the customer can start again',
  async (_, redirect, message) => {
    await openLogin();
    await leaveTo(redirect);
    await screen.findByText(message);
    expect(tokenRequests()).toHaveLength(0);
    // Here the button pops to the first screen, so the login button is back.
    await press('Try again');
    await screen.findByText('Log in with password');
  },
);

test('A failed exchange of the code shows an error, and the next login works', async () => {
  await openLogin();
  // Spoils one answer, so the second login in this test gets usable tokens.
  sandbox.faults.add({ path: '/token', kind: 'garbage', times: 1 });
  await leaveTo(await logInOnPage());
  await screen.findByText(DEFAULT_MESSAGE);
  expect(store.get(isLoggedInAtom)).toBe(false);
  await press('Try again');
  await openLogin();
  await leaveTo(await logInOnPage());
  await screen.findByTestId('navigation-tab-Home');
});

test('Each login attempt has a code challenge of its own', async () => {
  const challenge = () =>
    new URL(screen.getByTitle<HTMLIFrameElement>('Web page').src).searchParams.get('code_challenge');
  await openLogin();
  const first = challenge();
  // Going back unmounts the screen, which forgets the verifier. The next attempt must make a new
  // one, and with it another challenge.
  await act(async () => RootNavigation.goBack());
  await openLogin();
  expect(challenge()).not.toBe(first);
});

test('Tokens that arrive after the customer went back open no session, here or at the identity service', async () => {
  await openLogin();
  const redirect = await logInOnPage();
  const letGo = sandbox.faults.hold('/token');
  await leaveTo(redirect);
  await screen.findByText('Signing you in');
  // The customer must be gone before the answer is let through, because useLogIn checks whether
  // the screen is open once the tokens arrive.
  fireEvent.click(screen.getByRole('button', { name: 'Go back' }));
  letGo();
  await settled();
  expect(tokenRequests()).toHaveLength(1);
  expect(store.get(isLoggedInAtom)).toBe(false);
  // The service did issue tokens, so an empty list means that the app also ended the session
  // there.
  expect(sessions(sandbox.world).customers()).toEqual([]);
});

test('An offline login page can be loaded again where it stands', async () => {
  phone.set({ isOffline: true });
  await openLogin();
  await screen.findByText(/^Your device doesn't seem to have an active internet connection/);
  phone.set({ isOffline: false });
  await press('Try again');
  // This retry reloads inside the web view, unlike the one after a failed login, which leaves the
  // screen.
  expect(screen.getByTestId('auth-oAuth-login-screen-webview')).toBeTruthy();
  expect(screen.queryByText('Authentication error')).toBeNull();
});
