/*
 * Drives the whole app through sequences of moves and compares the names of the open screens with
 * the expected stack. `inOrder` chains the moves, and `open` reads the result from the root state,
 * joining the front tab's stack and the screens that cover the tabs. The later tests swap the
 * component of the `BillPayments` route for a small one of their own, to act from a screen that is
 * no longer in front or that refuses to close.
 */
import { usePreventRemove } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { testApp } from '@tests/support/app';
import { phone } from '@/core/platform/phone-panel/phone';
import { routes } from '@/shell/routes';
import { NavigationContainer } from '@/components/navigation-container';
import { BillsRoutes } from '@/domains/bills/routeNames';
import { RootNavigation } from './RootNavigation';
import { useNavigation } from './useNavigation';

const app = testApp();

type State = { index?: number; routes: { name: string; state?: object }[] };

/** The open screens: those of the front tab from the bottom up, then those in front of the tabs. */
function open() {
  const [root, ...inFront] = (RootNavigation.getRootState() as State).routes;
  const tabs = root!.state as State;
  // Only the focused tab is read: a tab that was never opened may have no nested state yet.
  const stack = tabs.routes[tabs.index!]!.state as State;
  return [...stack.routes, ...inFront].map(({ name }) => name);
}

type Move = (typeof app)['go'];
const { go } = app;
const inOrder =
  (...moves: Parameters<Move>[]) =>
  async () => {
    // Each move is awaited before the next, since where a route opens depends on the screens
    // already open.
    for (const move of moves) await go(...move);
  };

test.each<[string, () => Promise<unknown>, string[]]>([
  [
    'a screen in a tab that was never opened',
    inOrder(['BroadbandServices']),
    ['ServicesList', 'BroadbandServices'],
  ],
  ['a first screen', inOrder(['SupportCallUs'], ['HelpAndSupport']), ['HelpAndSupport']],
  [
    'a screen further down',
    inOrder(['CashbackWalletDetails', { walletId: '1' }], ['CashbackWalletCards'], ['CashbackWalletDetails']),
    ['CashbackDashboard', 'CashbackWalletDetails'],
  ],
  [
    'a screen behind those that cover the tabs',
    inOrder(
      ['MovingHome'],
      ['Browser', { uri: 'https://example.com' }],
      ['NotificationCenter'],
      ['MovingHome'],
    ),
    ['Dashboard', 'MovingHome'],
  ],
  [
    'an open screen in front of the tabs',
    inOrder(['SettingsEmailUpdate'], ['Browser', { uri: 'https://example.com' }], ['SettingsEmailUpdate']),
    ['Dashboard', 'SettingsEmailUpdate'],
  ],
  [
    'a screen that exists in two tabs',
    inOrder(['ServicesList'], ['HomeInsuranceQuote']),
    ['ServicesList', 'HomeInsuranceQuote'],
  ],
  [
    'the screen below the front one with Escape, and no further',
    async () => {
      await inOrder(['MovingHome'], ['SettingsEmailUpdate'])();
      // The first press closes `SettingsEmailUpdate`; the second must leave `MovingHome` open.
      for (let press = 0; press < 2; press += 1)
        await act(async () => fireEvent.keyUp(document.body, { key: 'Escape' }));
    },
    ['Dashboard', 'MovingHome'],
  ],
  [
    'a tab with its open screens',
    async () => {
      await inOrder(['SupportCallUs'], ['Dashboard'])();
      await act(async () => RootNavigation.openTab('Support'));
    },
    ['HelpAndSupport', 'SupportCallUs'],
  ],
  [
    'the first screen of a tab',
    async () => {
      await inOrder(['SupportCallUs'], ['Dashboard'])();
      await act(async () => RootNavigation.openTabAtStart('Support'));
    },
    ['HelpAndSupport'],
  ],
])('moves to %s', async (_, move, screens) => {
  await app.open();
  await move();
  await waitFor(() => expect(open()).toEqual(screens));
});

test.each<[string, (slow: ReturnType<typeof useNavigation>) => void, string[]]>([
  ['closes', ({ goBack }) => goBack(), ['Settings', 'List']],
  [
    'is replaced',
    ({ replace }) => replace(BillsRoutes.BillBreakdown, { changeReasons: [] }),
    ['Settings', 'BillBreakdown', 'List'],
  ],
])('when a screen %s after others have opened on top of it, those stay', async (_, move, screens) => {
  let slow!: ReturnType<typeof useNavigation>;
  function Slow() {
    // Captures the navigation object of this very screen, so that `goBack` and `replace` can be
    // called on it after `List` has covered it. From Settings, BillPayments, List, closing it must
    // leave Settings, List.
    slow = useNavigation();
    return <NavigationContainer title="Slow" />;
  }
  const payments = routes.More.find(({ name }) => name === 'BillPayments')!;
  // Replaced before the app opens, so that the route renders `Slow` from the start.
  jest.spyOn(payments, 'getComponent').mockReturnValue(Slow);
  await app.open();
  await inOrder(['BillPayments'], ['List'])();
  await act(async () => move(slow));
  expect(open()).toEqual(screens);
});

test('a screen can block every way back while a payment runs', async () => {
  function Paying() {
    // Blocks removal for as long as the screen is mounted; the empty callback ignores each
    // attempt.
    usePreventRemove(true, () => {});
    return <NavigationContainer title="Paying" />;
  }
  const payments = routes.More.find(({ name }) => name === 'BillPayments')!;
  jest.spyOn(payments, 'getComponent').mockReturnValue(Paying);
  await app.open();
  await go('BillPayments');
  await screen.findByText('Paying');

  await app.press('navigation-back-button');
  await act(async () => phone.pressBack());
  await act(async () => history.back());
  await app.goBack();
  await go('Settings');
  // Changing tabs doesn't remove the screen, so on return to `Settings` it must still be on top.
  await go('Dashboard');
  await go('Settings');
  expect(open()).toEqual(['Settings', 'BillPayments']);
});
