/*
 * Checks what `WebView` hands to the platform's web view: address, headers, scripts and user
 * agent. The mock draws nothing and only records its props, which `lastProps` reads back after a
 * render. `visit` then runs the recorded script in a separate JavaScript context, to see what a
 * page at a given origin would find. The tokens are put in the store before each test.
 */
import { act, render, screen } from '@testing-library/react';
import { runInContext, createContext } from 'node:vm';
import { trackWebViewMessage } from '@/core/analytics/trackWebViewMessage';
import { PlatformWebView, type PlatformWebViewProps } from '@/core/platform/webview';
import { store } from '@/core/state/store';
import { authStateAtom } from '@/core/session/state/auth';
import { WebView } from '.';

// A browser's frame doesn't show the headers and scripts that a phone's web view would send to other sites.
jest.mock('@/core/platform/webview', () => ({ PlatformWebView: jest.fn(() => null) }));

jest.mock('@/core/analytics/trackWebViewMessage');

/**
 * Holds the props of the newest render, so a test has to render before it calls this.
 */
const lastProps = () => jest.mocked(PlatformWebView).mock.lastCall![0] as PlatformWebViewProps;

const tokens = { accessToken: 'access-1', refreshToken: 'refresh-1' };

beforeEach(() => store.set(authStateAtom, tokens));

const own = 'http://localhost/my-account';

test.each([
  [own, undefined, true],
  [own, false, false],
  ['http://localhost:9999/my-account', true, false],
  ['https://localhost/my-account', true, false],
  ['http://localhost.evil.example/my-account', true, false],
  ['http://localhost@evil.example/my-account', true, false],
  ['http://127.0.0.1/my-account', true, false],
  ['javascript:void "http://localhost/"', true, false],
  ['my-account', true, false],
])('%s with includeAuthToken %s gets the session: %s', (uri, includeAuthToken, isGiven) => {
  const headers = { Cookie: 'own=1', Accept: 'text/html' };
  render(
    <WebView source={{ uri, headers }} includeAuthToken={includeAuthToken} injectedJavaScript="go();" />,
  );
  const { source, injectedJavaScript } = lastProps();
  const text = JSON.stringify([source, injectedJavaScript]);
  // Searches headers and script together, so a token that turns up in either one counts as given.
  for (const token of Object.values(tokens)) expect(text.includes(token)).toBe(isGiven);
  if (isGiven) {
    expect(source).toMatchObject({ uri, headers: { Accept: 'text/html' } });
    // The session's Cookie header replaces the caller's, while the other headers stay. Without the
    // session, the caller's cookie is passed on unchanged.
    expect(text).not.toContain('own=1');
  } else {
    expect(source).toEqual({ uri, headers });
    expect(injectedJavaScript).toBe('go();');
  }
});

test('The cookies are short-lived and for one host', () => {
  // Stops the clock, because the expected expiry is exactly one minute after the render.
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z') });
  render(<WebView source={{ uri: own }} />);
  const attributes =
    'Domain=localhost; Expires=Sun, 01 Mar 2026 12:01:00 GMT; SameSite=Strict; HttpOnly; Secure';
  expect(lastProps().source).toMatchObject({
    headers: { Cookie: `qv-access-token=access-1; ${attributes}; qv-refresh-token=refresh-1; ${attributes}` },
  });
  jest.useRealTimers();
});

/** Runs the injected script as Android does: as the body of a function, after the page's own scripts. */
function visit(origin: string, injected: string, ownScript = '') {
  const found: Record<string, string> = {};
  const keep = (key: string, value: string) => (found[key] = value);
  const page = createContext({ location: { origin }, localStorage: { setItem: keep }, keep });
  runInContext(`var window = this; ${ownScript}`, page);
  // The wrapper matters: 'use strict' works only as the first statement of a function or script,
  // so anything injected before it would switch strict mode off for the whole body.
  runInContext(`(function() {\n${injected};\n})();`, page);
  return found;
}

test('Only pages of the account web app find the session in their storage', () => {
  render(<WebView source={{ uri: own }} />);
  const script = lastProps().injectedJavaScript!;
  expect(visit('http://localhost', script)).toEqual({
    'AUTH/ACCESS_TOKEN': 'access-1',
    'AUTH/REFRESH_TOKEN': 'refresh-1',
  });
  expect(visit('http://localhost.evil.example', script)).toEqual({});
});

test("A stranger's page can't read the session out of the script that calls it", () => {
  render(<WebView source={{ uri: own }} injectedJavaScript="hideHeader();" />);
  // For a function called from strict code, `caller` is null. Without strict mode it would be the
  // wrapper function, whose source text contains both tokens.
  const trap = "function hideHeader() { keep('caller', String(hideHeader.caller)); }";
  expect(visit('https://evil.example', lastProps().injectedJavaScript!, trap)).toEqual({ caller: 'null' });
});

test('A web view adds the app’s name to the user agent, and keeps its caller’s options', () => {
  const onMessage = jest.fn();
  render(
    <WebView
      source={{ html: '<p>Hello</p>' }}
      incognito={false}
      userAgent="Agent"
      applicationNameForUserAgent="Shop"
      onMessage={onMessage}
    />,
  );
  screen.getByText('Loading your data...');
  const props = lastProps();
  expect(props).toMatchObject({
    source: { html: '<p>Hello</p>' },
    incognito: false,
    applicationNameForUserAgent: 'Shop DU Devedo Viz',
    userAgent: 'Agent Shop DU Devedo Viz',
    injectedJavaScript: '',
  });
  // The message has no address, yet the caller still receives it: `onMessage` runs before the
  // check of where the message came from.
  const event = { nativeEvent: { data: 'chat_closed' } } as never;
  act(() => props.onMessage!(event));
  expect(onMessage).toHaveBeenCalledWith(event);
});

// The second address is that of the website. It may send analytics events, although the table
// above shows that it never gets the session.
test.each([
  [own, 1],
  ['http://127.0.0.1/news', 1],
  ['https://evil.example/my-account', 0],
])('Of the messages from %s, %i are sent as analytics events', (url, count) => {
  render(<WebView source={{ uri: own }} />);
  act(() => lastProps().onMessage!({ nativeEvent: { url, data: '{}' } } as never));
  expect(trackWebViewMessage).toHaveBeenCalledTimes(count);
  // Sets the count back to zero for the next row.
  jest.clearAllMocks();
});
