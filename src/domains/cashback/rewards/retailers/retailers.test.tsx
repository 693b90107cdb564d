/*
 * Runs the partner screens in the whole app against a sandbox that plays the server. The tests
 * press and type as a customer would, then compare what the screen shows with what the sandbox has
 * stored. The sandbox can hold, fail or lose the response of a named operation, and its log tells
 * how many requests were sent. Most of the cases concern the heart, which shows a change before
 * the server has confirmed it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { cardAccount } from '@sandbox/cashback/data';
import { favourites, partners } from '@sandbox/cashback/rewards/partners';
import { testApp } from '@tests/support/app';
import { settled } from '@tests/support/settled';

const app = testApp();
const { sandbox } = app;

const params = { walletId: 'w-1' };
const BEDDING = 'rp-alcotte-bedding';

/**
 * With the search open above the list, the same partner can have a heart in both. The last one is
 * taken as that of the upper screen.
 */
const heart = async (id = BEDDING) => (await screen.findAllByTestId(`RETAILER-FAVOURITE-${id}`)).at(-1)!;
const isFavourite = async (id?: string) => (await heart(id)).getAttribute('aria-checked') === 'true';
/**
 * Reads the sandbox's own data, since the heart on the screen can be ahead of it.
 */
const isFavouriteAtSupplier = () => favourites(sandbox.world, sandbox.world.customers[0]!).has(BEDDING);
const changes = () => sandbox.log.list().filter(({ name }) => name === 'CbcSetRetailerFavourite').length;
const asked = () => sandbox.log.list().filter(({ name }) => name === 'GetRetailers').length;

test('a favourite that was added in the search is one in the list too', async () => {
  await app.open();
  await app.go('CashbackRetailers', params);
  expect(await isFavourite()).toBe(false);
  await app.press('cashback-retailers-search-link');
  // The blanks around the name and the capitals must not matter to the search.
  await app.type('cashback-retailers-search', ' alcotte BEDDING ');
  fireEvent.click(await heart());
  await waitFor(() => expect(isFavouriteAtSupplier()).toBe(true));
  await app.goBack();
  expect(await isFavourite()).toBe(true);
  await app.press('CATEGORY-MY FAVOURITES');
  expect(await isFavourite()).toBe(true);
  // This partner was not pressed here: it is a favourite in the sandbox's data from the start.
  expect(await isFavourite('rp-marlow-books')).toBe(true);
});

test.each([2, 3])('%d quick presses of a heart all count', async (presses) => {
  await app.open();
  await app.go('CashbackRetailers', params);
  const pressed = await heart();
  // Holds back the response to the first change, so that the further presses happen while it is
  // under way.
  const release = sandbox.faults.hold('CbcSetRetailerFavourite');
  for (let press = 1; press <= presses; press += 1) {
    fireEvent.click(pressed);
    // The heart has to turn with each press although no response has come: filled after the first
    // and third, empty after the second.
    expect(await isFavourite()).toBe(press % 2 === 1);
  }
  release();
  // The first request asks for a favourite. After three presses that is still the wish, so one
  // request is enough; after two, a second request has to take it back.
  await waitFor(() => expect(changes()).toBe(presses === 3 ? 1 : 2));
  // Waits until each logged request has a status, so that no late response can change the final
  // state.
  await waitFor(() => expect(sandbox.log.list().every(({ status }) => status)).toBe(true));
  expect([isFavouriteAtSupplier(), await isFavourite()]).toEqual(
    presses === 3 ? [true, true] : [false, false],
  );
});

test.each([
  ['stays empty when the change has failed', 'error', false],
  ['is filled when the change was made, but its response was lost', 'lost', true],
])('a heart %s', async (_, kind, expected) => {
  await app.open();
  await app.go('CashbackRetailers', params);
  sandbox.faults.add({ operation: 'CbcSetRetailerFavourite', kind, times: 1 });
  const before = asked();
  fireEvent.click(await heart());
  // One more request for the list is expected, because the app can't tell a failed change from a
  // lost response. The fresh list settles which state the heart shows.
  await waitFor(() => expect(asked()).toBe(before + 1));
  await waitFor(async () => expect(await isFavourite()).toBe(expected));
  expect(isFavouriteAtSupplier()).toBe(expected);
});

test('the list stays if the change and the refresh after it fail', async () => {
  await app.open();
  await app.go('CashbackRetailers', params);
  // The list must have loaded before the faults are added, or its first request would fail instead
  // of the refresh.
  await heart();
  for (const operation of ['CbcSetRetailerFavourite', 'GetRetailers'])
    sandbox.faults.add({ operation, kind: 'error' });
  const before = asked();
  fireEvent.click(await heart());
  await waitFor(() => expect(asked()).toBe(before + 1));
  await settled();
  // A failed refresh must not lead to the error screen, since the partners loaded before can still
  // be shown.
  expect(app.route()).toBe('CashbackRetailers');
  expect(await isFavourite()).toBe(false);
});

// The last column is the test id of the screen to which the Back button leads: the wallet for both
// screens that need the list, and the list for a single partner.
test.each([
  ['CashbackRetailers', 'GetRetailers', 'WALLET_DETAILS'],
  ['CashbackRetailersSearch', 'GetRetailers', 'WALLET_DETAILS'],
  ['CashbackRetailerDetail', 'GetRetailer', 'cashback-retailers-screen'],
])(
  '%s shows an error if it can’t be loaded, and a button leads away from it',
  async (route, operation, next) => {
    await app.open();
    // The button can lead to the wallet's own page, so the id is that of a wallet in the sandbox.
    const [wallet] = cardAccount(sandbox.world, sandbox.world.customers[0]!).wallets;
    sandbox.faults.add({ operation, kind: 'error', times: 1 });
    await app.go(route, { walletId: wallet!.id, retailerId: BEDDING });
    await screen.findByText(/We could not load the/);
    await app.pressText('Back');
    expect(await screen.findByTestId(next)).toBeTruthy();
  },
);

test('the page of a missing partner shows an error, and the partner once it has joined', async () => {
  const all = partners(sandbox.world);
  // Takes the partner out of the sandbox's own array, so the server doesn't know it until it is
  // pushed back below.
  const partner = all.pop()!;
  const open = () => app.go('CashbackRetailerDetail', { ...params, retailerId: partner.id });
  await app.open();
  await open();
  await screen.findByText('We could not load the cashback retail partner. Please try again later.');
  await app.pressText('Back');
  await screen.findByText('Alcotte Bedding');

  all.push(partner);
  // The same id was answered with no partner before. That earlier answer must not bring up the
  // error screen again.
  await open();
  await screen.findByText('Visit retailer website');
});

test('a customer without favourites reads how to add one', async () => {
  await app.open({ customer: 'Grace' });
  await app.go('CashbackRetailers', params);
  await app.press('CATEGORY-MY FAVOURITES');
  await screen.findByText('No favourites yet!');
  // The banner about the 1% is left out for the favourites, even if it was not closed.
  expect(screen.queryByText(/you can still earn 1% cashback/)).toBeNull();
});

test('screen readers announce the number of partners found after a pause in typing', async () => {
  await app.open();
  await app.go('CashbackRetailersSearch', params);
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const heard = () => announce.mock.calls.flat();
  const field = await screen.findByTestId('cashback-retailers-search');
  // Without a break between them, since a busy machine would make it a pause.
  for (const value of ['a', 'alcotte', 'alcotte bedding']) fireEvent.change(field, { target: { value } });
  // Compares all announcements so far, so one for "a" or "alcotte" would fail the test. The wait
  // has to outlast the pause of a second.
  await waitFor(() => expect(heard()).toEqual(['1 Retail Partner found']));
  await app.type('cashback-retailers-search', 'xylophone');
  await waitFor(() => expect(heard()).toEqual(['1 Retail Partner found', 'No Retail Partners found']));
});
