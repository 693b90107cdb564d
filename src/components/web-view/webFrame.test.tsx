/*
 * Renders the real `WebView` and checks what the customer sees while a page loads, fails or is
 * tried again. `tell` plays the page's part by passing load events to the frame. `failures` holds
 * three ways of not getting a page, and two tests run through them by name, once for ordinary
 * pages and once for payments.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { webPage } from '@tests/support/webPage';
import { phone } from '@/core/platform/phone-panel/phone';
import { buildSettings } from '@/core/buildSettings';
import { store } from '@/core/state/store';
import { authStateAtom } from '@/core/session/state/auth';
import { WebView } from '.';

const uri = 'http://localhost/bank/1';
const frame = () => screen.getByTitle<HTMLIFrameElement>('Web page');
const tell = (event: string, told = {}) => webPage(frame()).tell(event, { url: uri, ...told });
const view = (props?: object) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <WebView source={{ uri }} {...props} />
  </SafeAreaProvider>
);
const open = (props?: object) => render(view(props));

// The cases that send no closing event end only when time runs out, so the limit has to pass
// before `findByText` and `waitFor` give up.
beforeEach(() => void jest.replaceProperty(buildSettings, 'requestLimit', 100));
afterEach(() => jest.restoreAllMocks());

const failures = {
  'an error': () => tell('start', { status: 503 }),
  'never there': async () => {},
  // The phone is offline only for the request, so the retry that follows can load.
  async 'out of reach'() {
    phone.set({ isOffline: true });
    await tell('request');
    phone.set({ isOffline: false });
  },
};
const names = Object.keys(failures) as (keyof typeof failures)[];

test.each(names)('a page that is %s can be tried again', async (name) => {
  open();
  screen.getByText('Loading your data...');
  await failures[name]();
  fireEvent.click(await screen.findByText('Retry'));
  screen.getByText('Loading your data...');
  await tell('end');
  expect(screen.queryByText('Loading your data...')).toBeNull();
  expect(frame().src).toBe(uri);
});

test('a page that has loaded in part is shown when the time is up', async () => {
  open();
  await tell('start', { status: 200 });
  await waitFor(() => expect(screen.queryByText('Loading your data...')).toBeNull());
  expect(frame()).toBeTruthy();
});

test.each(names)('a customer who may have paid is told so when the next page is %s', async (name) => {
  open({ isPayment: true });
  // No page has been shown yet, so the customer can't have paid.
  await failures[name]();
  // The ordinary retry appears here in spite of `isPayment`. Only after `end` has shown a page
  // does the same failure lead to the payment message.
  fireEvent.click(await screen.findByText('Retry'));
  await tell('end');
  await tell('request', { url: `${uri}/approve` });
  await failures[name]();
  await screen.findByText('Payment not confirmed');
  fireEvent.click(screen.getByText('Check again'));
  expect(frame().src).toBe(uri);
});

test('neither a new token nor a new render reloads the page', () => {
  const { rerender } = open();
  const first = frame();
  act(() => store.set(authStateAtom, { accessToken: 'new', refreshToken: 'new' }));
  rerender(view());
  // Compares the element itself, since a remounted frame would have the same address but lose the
  // customer's place in the page.
  expect(frame()).toBe(first);
});
