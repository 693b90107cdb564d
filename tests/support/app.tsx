import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { setFlags } from '../../sandbox/flags/service';
import { navigationRef, RootNavigation, tryOpenDeepLink, type Params } from '@/core/navigation';
import { phone } from '@/core/platform/phone-panel/phone';
import { keepMessages } from '@/core/push';
import { App } from '@/shell/App';
import { configureDates } from '@/shell/start/configureDates';
import { openPaymentsAtom } from '@/components/payments/payments';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { cashbackGoogleWalletOnboarding } from '@/domains/cashback/phone-wallets/phoneWalletPreferences';
import { cashbackPushNotificationsPermission } from '@/domains/cashback/wallet/walletPreferences';
import { loadWholeApp } from './loadWholeApp';
import { logIn, testSandbox } from './sandbox';
import { noteMove } from './whatHappened';

/** Has a failing test list the moves between screens, and what asked for them. */
function watchMoves() {
  const stops = [
    navigationRef.addListener('__unsafe_action__', ({ data: { action, noop } }) => {
      const names = JSON.stringify(action.payload ?? {}).matchAll(/"(?:name|screen)":"(\w+)"/g);
      const target = [...names].map(([, name]) => ` ${name}`).join('');
      noteMove(`${action.type}${target}${noop ? ' (changes nothing)' : ''}`);
    }),
    navigationRef.addListener('state', () => noteMove(`→ ${navigationRef.getCurrentRoute()?.name}`)),
  ];
  return () => stops.forEach((stop) => stop());
}

type Visit = { customer?: string; flags?: Record<string, unknown> };

/** The whole app on a phone without a lock. Each test begins and ends logged out. */
export function testApp(options?: Parameters<typeof testSandbox>[0]) {
  const sandbox = testSandbox(options);
  loadWholeApp();
  beforeAll(configureDates);
  beforeAll(keepMessages);
  beforeEach(() => {
    phone.reset();
    // Otherwise the payments of earlier tests would make the app ask before the next one.
    store.set(openPaymentsAtom, {});
    // These prompts would open in front of the wallet that a test visits.
    store.set(cashbackGoogleWalletOnboarding, new Date());
    store.set(cashbackPushNotificationsPermission, new Date());
  });
  let stopWatching = () => {};
  beforeEach(() => {
    stopWatching = watchMoves();
  });
  afterEach(() => stopWatching());
  afterEach(() => act(logout));

  /** Logs a customer in, the demo customer or another one by first name. */
  const enter = ({ customer = 'Alex', flags = {} }: Visit) => {
    setFlags(sandbox.world, flags);
    logIn(
      sandbox,
      sandbox.world.customers.find(({ firstName }) => firstName === customer),
    );
    render(<App />);
  };

  return {
    sandbox,

    /** Logs in and waits for Home. */
    async open(visit: Visit = {}) {
      enter(visit);
      await screen.findByTestId('dashboard-screen');
    },
    /** Opens the app with a link, and waits for a text of the link's screen. */
    async openAt(path: string, text: string, visit: Visit = {}) {
      tryOpenDeepLink(`qv://${path}`);
      enter(visit);
      await screen.findByText(text);
    },

    go: (route: string, params?: Params) => act(async () => RootNavigation.open(route, params)),
    follow: (link: string) => act(async () => tryOpenDeepLink(link)),
    press: async (testId: string) => {
      const element = await screen.findByTestId(testId);
      await act(async () => fireEvent.click(element));
    },
    /** Presses the last match of a text, since screens further down the stack come first in the page. */
    pressText: async (text: string | RegExp) => {
      const shown = await screen.findAllByText(text);
      await act(async () => fireEvent.click(shown.at(-1)!));
    },
    /** Fills a field and moves the focus away. */
    type: async (testId: string, value: string) => {
      const field = await screen.findByTestId(testId);
      await act(async () => fireEvent.change(field, { target: { value } }));
      await act(async () => fireEvent.blur(field));
    },
    /** Goes back as the phone's back key does. Screens that handle the key themselves aren't asked. */
    goBack: () => act(async () => RootNavigation.goBack()),
    route: () => RootNavigation.getCurrentRoute()?.name,

    /** Waits for a number of analytics events with this name, and returns them. */
    async events(name: string, count = 1) {
      const sent = () => sandbox.log.list().filter((entry) => entry.name === name);
      await waitFor(() => expect(sent().length).toBeGreaterThanOrEqual(count));
      return sent().map(({ body }) => body as { data: object; contexts?: { data: object }[] });
    },
  };
}
