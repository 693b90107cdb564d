import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { setFlags } from '../../sandbox/flags/service';
import { RootNavigation, tryOpenDeepLink, type Params } from '@/app/navigation';
import { phone } from '@/app/platform/phone-panel/phone';
import { keepMessages } from '@/app/push';
import { App } from '@/app/shell/App';
import { configureDates } from '@/app/shell/start/dates';
import { store } from '@/app/state/store';
import { logout } from '@/auth/session/logout';
import { cashbackGoogleWalletOnboarding } from '@/domains/cashback/preferences';
import { loadWholeApp } from './loadWholeApp';
import { logIn, testSandbox } from './sandbox';

type Visit = { customer?: string; flags?: Record<string, unknown> };

/** The whole app on a phone without a lock. Each test begins and ends logged out. */
export function testApp(options?: Parameters<typeof testSandbox>[0]) {
  const sandbox = testSandbox(options);
  loadWholeApp();
  beforeAll(configureDates);
  beforeAll(keepMessages);
  beforeEach(() => {
    phone.reset();
    // The app would offer the phone's wallet to whoever opens a wallet of the card.
    store.set(cashbackGoogleWalletOnboarding, new Date());
  });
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
    /** Comes by a link, past Home, and waits for a text of the screen. */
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
    /** The newest place of a text: screens further down their stacks come first. */
    pressText: async (text: string | RegExp) => {
      const shown = await screen.findAllByText(text);
      await act(async () => fireEvent.click(shown.at(-1)!));
    },
    /** Fills a field and leaves it. */
    type: async (testId: string, value: string) => {
      const field = await screen.findByTestId(testId);
      await act(async () => fireEvent.change(field, { target: { value } }));
      await act(async () => fireEvent.blur(field));
    },
    /** As the phone's key does where no screen has a way back of its own. */
    goBack: () => act(async () => RootNavigation.goBack()),
    route: () => RootNavigation.getCurrentRoute()?.name,

    /** The analytics events of a name, once as many have arrived. */
    async events(name: string, count = 1) {
      const sent = () => sandbox.log.list().filter((entry) => entry.name === name);
      await waitFor(() => expect(sent().length).toBeGreaterThanOrEqual(count));
      return sent().map(({ body }) => body as { data: object; contexts?: { data: object }[] });
    },
  };
}
