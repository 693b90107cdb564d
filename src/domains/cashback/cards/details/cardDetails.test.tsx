/*
 * Tests the screens for a card's secrets in the whole app, against a sandbox that plays the server
 * and a simulated phone. Most tests change the sandbox's data or faults first, then open a screen
 * by its route, press rows and read the secrets by their test IDs. The sandbox's log tells what
 * was requested, and the phone's state tells what was copied and whether screen capture is
 * forbidden. The tables near the end check the formatting functions directly, and the last test
 * checks the encryption of the session key with Node's own RSA.
 */
import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { oneTimeCodes } from '@sandbox/identity/oneTimeCodes';
import { logIn } from '@tests/support/sandbox';
import { settled } from '@tests/support/settled';
import { initSentry } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { RootNavigation } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { beforeSend } from '@/shell/crash/beforeSend';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { secureAccessAtom } from '@/core/session/state/appPreferences';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';
import { newSession } from './encryption';
import { extractPin, formatCardNumber } from './formats';
import { TEST as VALUE } from './SecureValueText';
import { TEST } from './ViewCardDetailsScreen';

const app = testApp();
const { sandbox } = app;
// Crash reporting runs with the app's own `beforeSend`, since one test checks what is reported
// after a failed decryption.
beforeAll(() => void initSentry(beforeSend));
/**
 * This is a function so that each call reads the sandbox's present data, including what a test has
 * changed.
 */
const alexsWallet = () => cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets[0]!;

/** Sets secrets that can't appear by chance among the other digits that the app sends. */
function markSecrets() {
  // The number stays as it is, because a changed one would also have to pass the Luhn check.
  const card = alexsWallet().cards[0]!;
  card.cvv = 'cvv-739-026';
  card.pin = '81726354';
  return card;
}

/**
 * Waits for the details themselves, so a test can press their rows at once. The card must be
 * active, or the screen never appears.
 */
async function openDetails() {
  const { id: walletId, cards } = alexsWallet();
  await app.open();
  await app.go(CardsRoutes.ViewCardDetails, { walletId, cardId: cards[0]!.id });
  await screen.findByTestId(TEST.SCREEN);
}

/** Puts the app in the background for some minutes. Phones report the start of that before the return. */
function leaveFor(minutes: number) {
  // Two separate `act` calls let the app render its hidden state before it learns of the return.
  act(() => phone.set({ isAway: true }));
  act(() => phone.leaveFor(minutes));
}

const shown = async (id: string) => (await screen.findByTestId(id)).textContent;
/**
 * Writes 5500192604902147 as 5500 1926 0490 2147. The lookahead asks for a digit after each group,
 * so no space follows the last one.
 */
const grouped = (number: string) => number.replaceAll(/(\d{4})(?=\d)/g, '$1 ');

test('The card’s number and code are shown one at a time, and only the visible one can be copied', async () => {
  const card = alexsWallet().cards[0]!;
  await openDetails();
  // The countdown isn't shown before a secret has been asked for.
  expect(screen.queryByText(/expires in/)).toBeNull();
  const masked = within(screen.getByTestId(TEST.SCREEN)).getByLabelText(
    `Card ending in ${card.number.slice(-4)}`,
  );
  expect(masked.getAttribute('role')).toBe('img');
  // Screen capture is forbidden only once a secret is visible; the masked card may be captured.
  expect(phone.state.isCaptureForbidden).toBe(false);

  await app.press(TEST.VIEW_PAN_BUTTON);
  expect(await shown(VALUE.PAN)).toBe(grouped(card.number));
  screen.getByText(/expires in/);
  expect(phone.state.isCaptureForbidden).toBe(true);
  await app.pressText('Copy card number');
  expect(phone.state.clipboard).toBe(grouped(card.number));

  // The clipboard still holds the card number, so it is emptied to show that the next press on the
  // copy row adds nothing.
  phone.set({ clipboard: '' });
  // While the answer is held back, the row already offers to copy the code, but there is no value
  // yet to copy.
  const letGo = sandbox.faults.hold('GetSecureCvv2');
  await app.press(TEST.VIEW_SECURITY_CODE_BUTTON);
  await app.pressText('Copy security code');
  expect(phone.state.clipboard).toBe('');
  letGo();
  expect(await shown(VALUE.CVV)).toBe(card.cvv);
  expect(screen.queryByTestId(VALUE.PAN)).toBeNull();
  await app.pressText('Copy security code');
  expect(phone.state.clipboard).toBe(card.cvv);
  // A copied secret doesn't outlive the session: logging out empties the clipboard.
  await act(logout);
  expect(phone.state.clipboard).toBe('');
});

test('A card’s secrets are on the screen and nowhere else', async () => {
  const { number, cvv, pin } = markSecrets();
  const said: unknown[] = [];
  for (const method of ['log', 'info', 'warn', 'error', 'debug'] as const) {
    // The words are kept and not printed, so that the console can be searched like the other
    // places.
    jest.spyOn(console, method).mockImplementation((...words) => void said.push(words));
  }
  /** All that the app has sent, stored or logged. */
  const elsewhere = () =>
    JSON.stringify([
      sandbox.log.list(),
      { ...localStorage },
      { ...sessionStorage },
      client.cache.extract(),
      RootNavigation.getRootState(),
      location.href,
      document.cookie,
      said.map(String),
    ]);

  await openDetails();
  await app.press(TEST.VIEW_PAN_BUTTON);
  expect(await shown(VALUE.PAN)).toBe(grouped(number));
  await app.press(TEST.VIEW_SECURITY_CODE_BUTTON);
  expect(await shown(VALUE.CVV)).toBe(cvv);
  await app.press(TEST.VIEW_PIN_BUTTON);
  expect(await shown(VALUE.PIN)).toBe(pin);
  // Crash reports contain what was pressed before.
  await app.press(VALUE.PIN);
  await app.goBack();

  // An invalid card number is reported without the number itself.
  const wrong = '5500 1234 5678 9010';
  // The number has the right length but fails the Luhn check: its digits add up to 51, which isn't
  // a multiple of ten.
  alexsWallet().cards[0]!.number = wrong.replaceAll(' ', '');
  await app.press(TEST.VIEW_PAN_BUTTON);
  await screen.findByText('Try again');
  // The report may come after the button. Finding it also proves that `elsewhere` sees such
  // messages, without which the searches below would prove nothing.
  await waitFor(() => expect(elsewhere()).toContain('Unable to decrypt PAN'));

  expect(elsewhere()).toContain('GetSecurePin');
  for (const secret of [number, grouped(number), cvv, pin, wrong, wrong.replaceAll(' ', '')]) {
    expect(elsewhere()).not.toContain(secret);
    // Secrets could also leak as Base64. A number of 16 digits becomes 22 characters and two
    // equals signs; without the last two characters, unpadded text is found as well.
    expect(elsewhere()).not.toContain(btoa(secret).slice(0, -2));
    expect(document.body.innerHTML).not.toContain(secret);
  }
  // Requests without a session contribute nothing to this list.
  const sessions = sandbox.log
    .list()
    .flatMap(({ body }) => (body as { variables?: { sessionId?: string } })?.variables?.sessionId ?? []);
  // Each visit has a session key of its own, and no secret is requested without one.
  expect(new Set(sessions).size).toBe(3);
  // The three visits are the details, the PIN, and the details after the return, when the number
  // was requested anew.
  expect(sessions).not.toContain('');
});

// The countdown lasts two minutes, so the first absence of a minute only hides the PIN and the
// second one ends the visit.
test('A secret is hidden when the app goes to the background, and the countdown’s end leads to the cards', async () => {
  await openDetails();
  await app.press(TEST.VIEW_PIN_BUTTON);
  expect(await shown(VALUE.PIN)).toBe(alexsWallet().cards[0]!.pin);
  leaveFor(1);
  expect(screen.queryByTestId(VALUE.PIN)).toBeNull();
  expect(app.route()).toBe(CardsRoutes.ViewPin);
  await screen.findAllByText(/^(1:00|0:5\d)$/);
  await app.pressText('View PIN');
  await screen.findByTestId(VALUE.PIN);

  leaveFor(1);
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.WalletCards));
});

// Anyone can write `isAsked=true` into a link, so only navigation within the app may count as the
// customer's request.
test('A link shows the PIN only after a press, whatever it says', async () => {
  const { id: walletId, cards } = alexsWallet();
  await app.open();
  await app.follow(`qv://cashback/wallet/${walletId}/card/${cards[0]!.id}/pin?isAsked=true`);
  await screen.findByText('View PIN');
  await settled();
  // The PIN isn't merely hidden: it hasn't even been requested.
  expect(sandbox.log.list().map(({ name }) => name)).not.toContain('GetSecurePin');
  await app.pressText('View PIN');
  expect(await shown(VALUE.PIN)).toBe(cards[0]!.pin);
});

describe('A PIN that needs a one-time code', () => {
  // The refusal sends the customer to the screen for one-time codes. The fault is then cleared, so
  // the next request for the PIN succeeds.
  const openPin = async () => {
    const { id: walletId, cards } = alexsWallet();
    sandbox.faults.add({ operation: 'GetSecurePin', kind: 'error', message: 'SCA is required' });
    await app.open();
    await app.go(CardsRoutes.ViewPin, { walletId, cardId: cards[0]!.id, isAsked: true });
    await waitFor(() => expect(app.route()).toBe('OTPRequest'));
    sandbox.faults.clear();
  };

  test('is shown when the customer returns with the code, which they may read in another app', async () => {
    await openPin();
    await app.pressText('Get code');
    const [message] = oneTimeCodes(sandbox.world).textMessages;
    // Going to the messages and back normally hides a secret, but here it mustn't cancel the
    // request that waits for the code.
    leaveFor(0);
    const code = /\d{6}/.exec(message!.text)![0];
    fireEvent.change(await screen.findByLabelText('Security code'), { target: { value: code } });
    await app.pressText('Submit code');
    expect(await shown(VALUE.PIN)).toBe(alexsWallet().cards[0]!.pin);
  });

  test('stays hidden if they return without it', async () => {
    await openPin();
    await app.goBack();
    await screen.findByText('View PIN');
    // Gives a wrongly repeated request the time to show the PIN before the check.
    await settled();
    expect(screen.queryByTestId(VALUE.PIN)).toBeNull();
  });
});

test('The countdown goes on when the next screen opens, and starts again after its end', async () => {
  await openDetails();
  await app.press(TEST.VIEW_PAN_BUTTON);
  await screen.findByTestId(VALUE.PAN);
  // Lets a minute pass with the app in use, unlike `leaveFor`, which would hide the number.
  act(() => phone.set({ skippedMinutes: 1 }));
  await screen.findByText(/^(1:00|0:5\d)$/);
  await app.press(TEST.VIEW_PIN_BUTTON);
  await screen.findAllByText(/^(1:00|0:5\d)$/);
  leaveFor(1);
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.WalletCards));

  await app.go(CardsRoutes.ViewPin, {
    walletId: alexsWallet().id,
    cardId: alexsWallet().cards[0]!.id,
    isAsked: true,
  });
  // The old countdown had reached zero, so this visit begins with the full two minutes. A second
  // may pass before the check.
  await screen.findByText(/^(2:00|1:59)$/);
});

test('Opening the PIN again doesn’t extend the countdown, and time in the background counts', async () => {
  await openDetails();
  await app.press(TEST.VIEW_PAN_BUTTON);
  await screen.findByTestId(VALUE.PAN);
  await app.press(TEST.VIEW_PIN_BUTTON);
  await screen.findByTestId(VALUE.PIN);
  await app.goBack();
  act(() => phone.set({ skippedMinutes: 1 }));
  await screen.findByText(/^(1:00|0:5\d)$/);
  await app.press(TEST.VIEW_PIN_BUTTON);
  await screen.findByTestId(VALUE.PIN);
  // The details below the PIN screen may show the countdown too, and every copy has to agree.
  for (const line of screen.getAllByText(/^\d:\d\d$/)) expect(line.textContent).toMatch(/^(1:00|0:5\d)$/);
  await app.goBack();

  // Half a minute away takes the countdown from about 1:00 to 0:30. The pattern allows for the
  // seconds that the test itself takes.
  leaveFor(0.5);
  await app.press(TEST.VIEW_PIN_BUTTON);
  await screen.findByTestId(VALUE.PIN);
  for (const line of screen.getAllByText(/^\d:\d\d$/)) expect(line.textContent).toMatch(/^0:(30|2\d)$/);
});

// Without a reset, the next visit would show the rest of the old countdown at once. Both ways of
// ending the session are tried, each followed by a new visit to the details.
test('The countdown starts again after a long app lock, and after the next login', async () => {
  store.set(secureAccessAtom, { enabled: true });
  phone.set({ deviceLock: 'fingerprint', devicePrompt: 'accepted' });
  await openDetails();
  await app.press(TEST.VIEW_PAN_BUTTON);
  await screen.findByText(/expires in/);
  // Six minutes away are enough for the app lock, after which the app opens at the dashboard and
  // not at the details.
  leaveFor(6);
  await screen.findByTestId('dashboard-screen');
  const { id: walletId, cards } = alexsWallet();
  const goToDetails = () => app.go(CardsRoutes.ViewCardDetails, { walletId, cardId: cards[0]!.id });
  await goToDetails();
  await screen.findByTestId(TEST.SCREEN);
  expect(screen.queryByText(/expires in/)).toBeNull();

  await app.press(TEST.VIEW_PAN_BUTTON);
  await screen.findByText(/expires in/);
  await act(logout);
  act(() => void logIn(sandbox));
  await screen.findByTestId('dashboard-screen');
  await goToDetails();
  await screen.findByTestId(TEST.SCREEN);
  expect(screen.queryByText(/expires in/)).toBeNull();
});

test('A secret that failed to load can be requested again', async () => {
  await openDetails();
  // The fault strikes once, so the second request gets a real answer.
  sandbox.faults.add({ operation: 'GetSecurePan', kind: 'error', times: 1 });
  await app.press(TEST.VIEW_PAN_BUTTON);
  await app.pressText('Try again');
  await screen.findByTestId(VALUE.PAN);

  // The real function is kept before it is replaced, since the mock passes the other requests on
  // to it and would otherwise call itself.
  const answer = globalThis.fetch;
  const request = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (...sent) =>
      String(sent[0]).endsWith('=GetSecureCvv2')
        ? Response.json({ data: { cbcCvv2: null } })
        : answer(...sent),
    );
  // An answer of null without any error must also offer another try.
  await app.press(TEST.VIEW_SECURITY_CODE_BUTTON);
  const again = await screen.findByText('Try again');
  request.mockRestore();
  await act(async () => again.click());
  await screen.findByTestId(VALUE.CVV);
});

test('A secret that is requested again stays hidden if the customer has left the app meanwhile', async () => {
  await openDetails();
  sandbox.faults.add({ operation: 'GetSecurePan', kind: 'error', times: 1 });
  await app.press(TEST.VIEW_PAN_BUTTON);
  // Holds the retry at its first step, the public key, so that the customer leaves before the
  // number itself is requested.
  const letGo = sandbox.faults.hold('GetCbcSecureCardDataPublicKey');
  await app.pressText('Try again');
  leaveFor(0);
  letGo();
  await settled();
  expect(screen.queryByTestId(VALUE.PAN)).toBeNull();
  const asked = sandbox.log.list().filter(({ name }) => name === 'GetSecurePan');
  // The one request is the one that failed. The retry stopped when the app was left, and didn't go
  // on once the key arrived.
  expect(asked).toHaveLength(1);
  await app.press(TEST.VIEW_PAN_BUTTON);
  await screen.findByTestId(VALUE.PAN);
});

test('The details of a card that isn’t active lead back to the cards', async () => {
  alexsWallet().cards[0]!.status = 'LOST';
  await app.open();
  await app.go(CardsRoutes.ViewCardDetails, {
    walletId: alexsWallet().id,
    cardId: alexsWallet().cards[0]!.id,
  });
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.WalletCards));
  // Going back from there doesn't lead to the details again.
  await app.goBack();
  await waitFor(() => expect(app.route()).toBe(WalletRoutes.WalletDetails));
});

test('A card that was activated on another phone shows its details', async () => {
  const { id: walletId, cards } = alexsWallet();
  const open = () => app.go(CardsRoutes.ViewCardDetails, { walletId, cardId: cards[0]!.id });
  cards[0]!.status = 'INACTIVE';
  await app.open();
  await open();
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.WalletCards));
  // The details were closed by the redirect, so opening them later is a new visit, which has to
  // notice the changed status.
  await app.go('AppSettings');
  cards[0]!.status = 'ACTIVE';
  await open();
  await screen.findByTestId(TEST.SCREEN);
});

// The first number has a Luhn sum of 60 and is valid; with 8 as its last digit the sum is 61.
// Sixteen zeros would pass with a sum of 0, so that sum is refused separately.
test.each([
  ['5500192604902147', '5500 1926 0490 2147'],
  ['5500 1926 0490 2147', '5500 1926 0490 2147'],
  ['5500192604902148', null],
  ['0000000000000000', null],
  ['5500-1926', null],
  ['', null],
])('The card number %j is shown as %j', (text, expected) => {
  expect(formatCardNumber(text)).toBe(expected);
});

// In 241234FF…, 2 is the format, 4 the length and 1234 the PIN. The others fail by another format,
// a length of 0, a length that isn't a decimal digit, or fewer digits than the length promises.
test.each([
  ['241234FFFFFFFFFF', '1234'],
  ['26123456FFFFFFFF', '123456'],
  ['141234FFFFFFFFFF', null],
  ['201234FFFFFFFFFF', null],
  ['2A1234567890FFFF', null],
  ['24123', null],
  ['', null],
])('The PIN block %j holds %j', (block, pin) => {
  expect(extractPin(block)).toBe(pin);
});

test.each(['spki', 'pkcs1'] as const)(
  'The card service can decrypt the session key if its public key comes as %s',
  (type) => {
    const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
    const { session, encryptedSession } = newSession(publicKey.export({ type, format: 'pem' }).toString());
    expect(encryptedSession).not.toMatch(/\s/);
    // Without padding, Node returns the whole decrypted block, so the test can take the padding
    // off itself.
    const key = { key: privateKey, padding: constants.RSA_NO_PADDING };
    const padded = privateDecrypt(key, Buffer.from(encryptedSession, 'base64'));
    // The block is 0, 2, random bytes other than zero, a zero, and then the message. The search
    // starts at index 2 to skip the leading zero.
    expect(padded.subarray(padded.indexOf(0, 2) + 1).toString()).toBe(session);
    // The key is the Base64 form of 32 hex digits: 32 bytes make 43 characters and one equals
    // sign.
    expect(session).toMatch(/^.{43}=$/);
  },
);
