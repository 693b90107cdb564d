/*
 * Runs the consent screens in the whole app against a sandbox server, from opening a link to what
 * the server ends up with. The tests change sessions in the sandbox, hold or lose responses and
 * send the phone to the background, to cover answers that are late, repeated or refused. They
 * check the screen and route, and also the server's consents and its request log. A table at the
 * end covers the countdown's format.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { askForConsent, consents } from '@sandbox/cashback/cards/data';
import { cardAccount } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { phone } from '@/core/platform/phone-panel/phone';
import { formatMinuteAndSecond } from '../../shared/countdown';
import { CardsRoutes } from '../routeNames';
import { TEST } from './AcceptConsentForm';

const app = testApp();
const { sandbox } = app;

const alex = () => sandbox.world.customers[0]!;
/**
 * Read from the server's data, not from the screen, so it shows what was really granted.
 */
const active = () => consents(sandbox.world, alex()).active.map(({ tppName }) => tppName);
/**
 * The status of each answer sent, in log order. Comparing the whole array also catches a second
 * answer that shouldn't have been sent.
 */
const decisions = () =>
  sandbox.log
    .list()
    .filter(({ name }) => name === 'SubmitCBCConsent')
    .map(({ body }) => (body as { variables: { status: string } }).variables.status);
const isAway = () => waitFor(() => expect(app.route()).not.toBe(CardsRoutes.OpenBankingAcceptConsent));

/**
 * Creates the session first, as the link contains its id, and returns it so that a test can alter
 * it on the server while the form is open.
 */
async function openQuestion(service = 'Penny Planner') {
  const session = askForConsent(sandbox.world, alex(), service);
  const walletId = cardAccount(sandbox.world, alex()).wallets[0]!.id;
  await app.open();
  await app.follow(`qv://cashback/wallet/${walletId}/open-banking/${session.id}/accept`);
  await screen.findByTestId(TEST.SCREEN);
  return session;
}

test('A service gets access by consent, and loses it when that is revoked', async () => {
  await openQuestion();
  await app.press(TEST.ACCEPT);
  await isAway();
  // The new consent comes first in the server's list.
  expect(active()[0]).toBe('Penny Planner');

  await app.go(CardsRoutes.OpenBankingConsents, {
    walletId: cardAccount(sandbox.world, alex()).wallets[0]!.id,
  });
  await screen.findByText('Penny Planner');
  await act(async () => screen.getByLabelText('Revoke Penny Planner').click());
  // The server revokes the consent, but its response is lost.
  sandbox.faults.add({ operation: 'RevokeCBCConsent', kind: 'lost', times: 1 });
  await app.pressText('Revoke access');
  // With the response lost, the app can only learn of the success by looking at the list of
  // consents.
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.OpenBankingConsents));
  await waitFor(() => expect(screen.queryByText('Penny Planner')).toBeNull());
  expect(active()).not.toContain('Penny Planner');
});

test('A consent that is being sent can’t be declined, also if the customer comes again by its link', async () => {
  const session = await openQuestion();
  // Set before the press, so that the answer is still under way when the customer comes back by
  // the link.
  const release = sandbox.faults.hold('SubmitCBCConsent');
  await app.press(TEST.ACCEPT);
  await app.goBack();
  await app.follow(`qv://cashback/wallet/w-1/open-banking/${session.id}/accept`);
  await screen.findByText('Submitting consent...');
  // Passes if the button is disabled or isn't there at all, since either way the customer can't
  // decline.
  expect(screen.queryByTestId(TEST.DECLINE)?.getAttribute('aria-disabled') ?? 'true').toBe('true');
  release();
  await isAway();
  expect(decisions()).toEqual(['AUTHORISED']);
  expect(active()).toContain('Penny Planner');
});

test('After a consent was revoked from a link, its screen is gone, and the list doesn’t have it', async () => {
  const { active: listed } = consents(sandbox.world, alex());
  // Kept before the revocation, so that the same consent can be put back into the server's list
  // afterwards.
  const [revoked] = listed;
  const walletId = cardAccount(sandbox.world, alex()).wallets[0]!.id;
  await app.open();
  await app.follow(`qv://cashback/wallet/${walletId}/open-banking/consent-1/revoke`);
  await app.pressText('Revoke access');
  await waitFor(() => expect(app.route()).toBe(CardsRoutes.OpenBankingConsents));
  expect(screen.queryByText('Revoke open banking consent')).toBeNull();

  // The API is some seconds behind.
  listed.unshift(revoked!);
  // Leaves and reopens the list, which then meets the server's outdated data.
  await app.go('AppSettings');
  await app.go(CardsRoutes.OpenBankingConsents, { walletId });
  // Waits until each logged request has a status. Otherwise the check below could pass merely
  // because the outdated list hadn't arrived yet.
  await waitFor(() => expect(sandbox.log.list().every(({ status }) => status)).toBe(true));
  // Another service's consent shows that the list has been drawn, so the absence checked next
  // means something.
  await screen.findByText('Harbour Money');
  expect(screen.queryByText('Pocket Ledger')).toBeNull();
});

test('When the time is up the consent is denied once, also if the app was in the background', async () => {
  const session = await openQuestion();
  act(() => phone.set({ isAway: true }));
  // The session has expired at the service too, so the service refuses the decision.
  session.expiresAt = new Date(0);
  act(() => phone.leaveFor(6));
  await isAway();
  // One denial and no more, and the refusal of it doesn't bring up the error screen.
  expect(decisions()).toEqual(['DENIED']);
  expect(app.route()).not.toBe(CardsRoutes.OpenBankingConsentError);
});

test('If the time runs out while a consent is being sent, no denial follows', async () => {
  await openQuestion();
  const letGo = sandbox.faults.hold('SubmitCBCConsent');
  await app.press(TEST.ACCEPT);
  act(() => phone.set({ isAway: true }));
  act(() => phone.leaveFor(6));
  letGo();
  await isAway();
  // The countdown ended during the held request, yet the customer's own answer is the only one
  // sent.
  expect(decisions()).toEqual(['AUTHORISED']);
});

test('An older consent doesn’t make a refused one look granted', async () => {
  const session = await openQuestion('Pocket Ledger');
  // The session now counts as answered although no new consent was granted. The service's existing
  // consent is too old to fall within the ten minutes that `consentAnswer` allows, so acceptance
  // can't be inferred from it.
  session.isAnswered = true;
  await app.press(TEST.ACCEPT);
  await screen.findByText('Something went wrong');
});

test('A decision that the service refuses shows an error', async () => {
  const session = await openQuestion();
  // Changes the expiry on the server alone. The form worked out its time when it opened, so
  // Consent can still be pressed.
  session.expiresAt = new Date(0);
  await app.press(TEST.ACCEPT);
  await screen.findByText('We could not process your open banking consent. Please try again later.');
  // Going back from the error returns to the form, where the button now offers another try.
  await app.goBack();
  await screen.findByText('Submission failed... try again');
});

// Fractions are cut off, not rounded: 9.7 gives 0:09. Hours appear from 3600 on, and the minutes
// are then padded: 3725 is 3600 + 2 × 60 + 5, so 1:02:05.
test.each([
  [0, '0:00'],
  [9.7, '0:09'],
  [59, '0:59'],
  [60, '1:00'],
  [3599, '59:59'],
  [3600, '1:00:00'],
  [3725, '1:02:05'],
])('%d seconds are written %s', (seconds, text) => {
  expect(formatMinuteAndSecond(seconds)).toBe(text);
});
