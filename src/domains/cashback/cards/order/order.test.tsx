/*
 * Drives the physical card order through the whole app against a sandbox API. Most tests open the
 * order screen as Grace, step from onboarding to the address confirmation, and set up a fault or a
 * held request before pressing the button that sends the order. They then check what the customer
 * sees, and in some cases the request log or the sandbox's own card. The app and its sandbox are
 * created once and shared by the tests.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { cardAccount, findCard } from '@sandbox/cashback/data';
import { testApp } from '@tests/support/app';
import { logIn } from '@tests/support/sandbox';
import { logout } from '@/core/session/logout';
import { CardsRoutes } from '../routeNames';
import { TEST } from './orderPages';

const app = testApp();
const { sandbox } = app;

/**
 * Serves both as the params of the order route and as the key by which gracesCard finds the same
 * card in the sandbox.
 */
const card = { walletId: 'w-2005', cardId: 'w-2005-card' };

async function openOrder(flags = {}) {
  await app.open({ customer: 'Grace', flags });
  await app.go(CardsRoutes.OrderPhysicalCard, card);
}

/**
 * Searches the sandbox at the moment of the call, so an assertion after an order sees the card's
 * current type. One test also writes to the result to change what the API returns.
 */
function gracesCard() {
  const grace = sandbox.world.customers.find(({ firstName }) => firstName === 'Grace')!;
  return findCard(sandbox.world, grace, card.cardId)!;
}

/**
 * A function rather than a value, so that the log is read after the presses and not when the
 * module loads.
 */
const orders = () => sandbox.log.list().filter(({ name }) => name === 'CbcConvertToPhysical');

// With 'lost', one fault hits the order request, yet the log must still hold a single order.
// Success therefore has to come from asking for the card's type, not from sending the mutation
// again.
test.each(['lost', undefined])(
  'A double press orders one card, and the offer disappears (response: %s)',
  async (kind) => {
    await openOrder();
    await app.press(TEST.ONBOARDING_SUBMIT);
    await screen.findByText('16 Mill Lane,');
    if (kind) sandbox.faults.add({ operation: 'CbcConvertToPhysical', kind, times: 1 });
    const button = await screen.findByTestId(TEST.CONFIRMATION_SUBMIT);
    // Both clicks run in one synchronous callback with no await between them, so the second
    // doesn't wait for the button to be shown as disabled.
    await act(async () => {
      button.click();
      button.click();
    });
    await app.press(TEST.DONE);
    expect(orders()).toHaveLength(1);
    expect(gracesCard().type).toBe('PHYSICAL');
    await waitFor(() => expect(app.route()).toBe(CardsRoutes.WalletCards));
    // Waits for the loaded card settings first. Without this, the absence of the offer would also
    // pass on a page that is still loading.
    await screen.findByText('Block card');
    expect(screen.queryByText('Switch to a physical card today.')).toBeNull();
  },
);

test('A changed delivery address is shown at the next visit', async () => {
  await openOrder();
  await app.press(TEST.ONBOARDING_SUBMIT);
  await screen.findByText('16 Mill Lane,');
  await app.goBack();
  const grace = sandbox.world.customers.find(({ firstName }) => firstName === 'Grace')!;
  cardAccount(sandbox.world, grace).address = { lines: ['7 Quay Street', 'Larkford'], postcode: 'LK1 4QV' };
  await app.go(CardsRoutes.OrderPhysicalCard, card);
  await app.press(TEST.ONBOARDING_SUBMIT);
  // getByText doesn't wait, so the new address has to be there as soon as the confirmation is
  // open.
  screen.getByText('7 Quay Street,');
});

test('A failed order shows an error, and can be repeated', async () => {
  await openOrder();
  await app.press(TEST.ONBOARDING_SUBMIT);
  sandbox.faults.add({ operation: 'CbcConvertToPhysical', kind: 'error', times: 1 });
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await app.press(TEST.CONFIRMATION_SUBMIT);
  await screen.findByTestId(TEST.ERROR);
  // The nested array demands exactly one announcement with exactly one argument. The spy is set
  // before the press so that it can't miss the call.
  expect(announce.mock.calls).toEqual([[expect.stringMatching(/^There was a problem. We could not order/)]]);
  // Going back leads to onboarding and not to the confirmation, because submit has already set the
  // step to READY.
  await app.goBack();
  await screen.findByTestId(TEST.ONBOARDING);
});

// A null card confirms nothing, so the customer reads that the result is unknown instead of a
// success or an error.
test('An order that the API answers with null isn’t confirmed', async () => {
  await openOrder();
  await app.press(TEST.ONBOARDING_SUBMIT);
  sandbox.faults.add({ operation: 'CbcConvertToPhysical', kind: 'null' });
  await app.press(TEST.CONFIRMATION_SUBMIT);
  await screen.findByText(/^We don't know yet whether your card was ordered/);
});

test('An ordered card isn’t offered again while the API still returns it as virtual', async () => {
  await openOrder();
  await app.press(TEST.ONBOARDING_SUBMIT);
  // The original fetch is kept so that the mock can pass requests on. The sandbox really converts
  // the card, and just the answer to the mutation is replaced by a null card, which leaves the
  // follow-up query to prove the order.
  const answer = globalThis.fetch;
  const request = jest.spyOn(globalThis, 'fetch').mockImplementation(async (...sent) => {
    const response = await answer(...sent);
    return String(sent[0]).endsWith('=CbcConvertToPhysical')
      ? Response.json({ data: { card: null } })
      : response;
  });
  await app.press(TEST.CONFIRMATION_SUBMIT);
  await screen.findByTestId(TEST.SUCCESS);
  request.mockRestore();
  // Turns the card back after the success page has opened, to imitate an API that still reports
  // the old type.
  gracesCard().type = 'VIRTUAL';
  await app.goBack();
  await screen.findByTestId(TEST.NOT_ELIGIBLE);

  // The list of cards and another visit don't offer it either.
  await app.goBack();
  // Waits until the page has gone, so that the last lookup of the same test id can't match this
  // earlier visit.
  await waitFor(() => expect(screen.queryByTestId(TEST.NOT_ELIGIBLE)).toBeNull());
  await app.go(CardsRoutes.WalletCards, { walletId: card.walletId });
  await screen.findByText('Block card');
  // Shows that the stale type did reach the screen, so the missing offer comes from the remembered
  // order and not from the card's type.
  await screen.findByText('VIRTUAL');
  expect(screen.queryByText('Switch to a physical card today.')).toBeNull();
  await app.go(CardsRoutes.OrderPhysicalCard, card);
  await screen.findByTestId(TEST.NOT_ELIGIBLE);
});

test('A customer who notices a wrong address during the order reads how to change it', async () => {
  await openOrder();
  await app.press(TEST.ONBOARDING_SUBMIT);
  // The order stays unanswered until letGo is called, which keeps it running while the customer
  // opens the address page.
  const letGo = sandbox.faults.hold('CbcConvertToPhysical');
  await app.press(TEST.CONFIRMATION_SUBMIT);
  await app.press(TEST.CONFIRMATION_CHANGE);
  await screen.findByTestId(TEST.CHANGE_ADDRESS);
  letGo();
  await screen.findByTestId(TEST.SUCCESS);
});

test('A customer who leaves the screen during the order sees its error', async () => {
  await openOrder();
  await app.press(TEST.ONBOARDING_SUBMIT);
  sandbox.faults.add({ operation: 'CbcConvertToPhysical', kind: 'error', times: 1 });
  const letGo = sandbox.faults.hold('CbcConvertToPhysical');
  await app.press(TEST.CONFIRMATION_SUBMIT);
  await app.goBack();
  // The page must be gone before the answer is released. Otherwise the error could still be
  // handled by the open order screen.
  await waitFor(() => expect(screen.queryByTestId(TEST.CONFIRMATION)).toBeNull());
  letGo();
  await screen.findByTestId(TEST.ERROR);
});

test('The error of an order leads back to the form that the customer has opened meanwhile', async () => {
  await openOrder();
  await app.press(TEST.ONBOARDING_SUBMIT);
  sandbox.faults.add({ operation: 'CbcConvertToPhysical', kind: 'error', times: 1 });
  const letGo = sandbox.faults.hold('CbcConvertToPhysical');
  await app.press(TEST.CONFIRMATION_SUBMIT);
  await app.follow('qv://account/update-email');
  letGo();
  await screen.findByTestId(TEST.ERROR);
  // Back leads to the e-mail form that was opened during the order, not to the wallet's cards.
  await app.pressText('Back');
  expect(app.route()).toBe('SettingsEmailUpdate');
});

test('An order that a log-out has interrupted shows nothing after the next login', async () => {
  await openOrder();
  await app.press(TEST.ONBOARDING_SUBMIT);
  sandbox.faults.add({ operation: 'CbcConvertToPhysical', kind: 'never' });
  await app.press(TEST.CONFIRMATION_SUBMIT);
  await act(logout);
  // The void makes the callback return undefined, so act stays synchronous and doesn't wait for
  // the login.
  act(() => void logIn(sandbox));
  await screen.findByTestId('dashboard-screen');
  expect(app.route()).toBe('Dashboard');
});

test('If the flag is off, the screen says that no cards can be ordered, and can be left', async () => {
  await openOrder({ cashback_order_physical_card: false });
  await screen.findByText("You can't order a physical card in the app at the moment.");
  await app.press('navigation-back-button');
  await waitFor(() => expect(app.route()).not.toBe(CardsRoutes.OrderPhysicalCard));
});
