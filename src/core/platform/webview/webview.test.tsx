/*
 * Plays the part of a page in the view's frame and compares the events that reach the caller. The
 * tests cover whose messages count, which addresses the view loads itself, when it loads again,
 * how long headers last and how failures are told. They share one mock and one simulated phone,
 * which are reset before each test.
 */
import { render, screen } from '@testing-library/react';
import { webPage } from '@tests/support/webPage';
import { phone } from '../phone-panel/phone';
import { PlatformWebView, type PlatformWebViewProps } from '.';

const uri = 'http://localhost/authorize';
const heard = jest.fn();

const view = (props: Partial<PlatformWebViewProps> = {}) => (
  <PlatformWebView
    testID="view"
    source={{ uri }}
    onMessage={({ nativeEvent }) => heard(nativeEvent.data)}
    onLoadStart={({ nativeEvent }) => heard('start', nativeEvent.url)}
    onError={({ nativeEvent }) => heard('error', nativeEvent.code)}
    onHttpError={({ nativeEvent }) => heard('status', nativeEvent.statusCode)}
    renderError={(_, code) => <p>Failed with {code}</p>}
    {...props}
  />
);

const frame = () => screen.getByTestId<HTMLIFrameElement>('view');

beforeEach(() => {
  phone.reset();
  heard.mockClear();
});

test("Only the frame's own page is heard", async () => {
  render(view());
  const other = document.body.appendChild(document.createElement('iframe'));
  heard.mockClear();

  await webPage(other).tell('message', { data: 'from another frame' });
  await webPage(other).tell('leave', { url: 'larkspire://login?code=stolen' });
  // The sender here is the app's own window, and the next event has none at all. Both differ from
  // the frame's window, so neither is heard.
  window.dispatchEvent(
    new MessageEvent('message', { source: window, data: { webView: 'message', data: 'app' } }),
  );
  window.dispatchEvent(new MessageEvent('message', { data: { webView: 'message', data: 'nobody' } }));
  expect(heard).not.toHaveBeenCalled();

  await webPage(frame()).tell('message', { data: 'mine' });
  expect(heard.mock.calls).toEqual([['mine']]);
});

test.each([
  ['android', -10],
  ['ios', -1002],
] as const)('A redirect to the app starts to load and fails, as on %s', async (os, code) => {
  phone.set({ os });
  // With its scheme in the whitelist, the address counts as a load of the view. It starts, then
  // fails with the code of the current system: -10 on Android, -1002 on iPhones.
  render(view({ originWhitelist: ['larkspire://login', 'http://*'] }));
  await webPage(frame()).tell('leave', { url: 'larkspire://login?code=1' });
  expect(heard.mock.calls).toEqual([
    ['start', uri],
    ['start', 'larkspire://login?code=1'],
    ['error', code],
  ]);
  screen.getByText(`Failed with ${code}`);
});

test('Addresses that the view may not load go to the phone', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  render(view({ originWhitelist: ['http://localhost'] }));
  await webPage(frame()).tell('leave', { url: 'tel:0800' });
  await webPage(frame()).tell('request', { url: 'https://shop.example/' });
  expect(phone.state.lastDialled).toBe('0800');
  expect(open).toHaveBeenCalledWith('https://shop.example/', '_blank', 'noopener');
  // The only start is that of the mount: an address that is handed to the phone starts no load in
  // the view.
  expect(heard.mock.calls).toEqual([['start', uri]]);
});

test('Only another address loads the page again, not a redraw with new headers', () => {
  const withToken = (token: string) => ({ source: { uri, headers: { Cookie: `token=${token}` } } });
  const { rerender } = render(view(withToken('1')));
  const first = frame();
  rerender(view(withToken('2')));
  expect(frame()).toBe(first);
  // "?again" changes the address and so the frame's key, which makes React replace the iframe.
  rerender(view({ source: { uri: `${uri}?again` } }));
  expect(frame()).not.toBe(first);
});

test('Headers wait for the first request alone', () => {
  const { unmount } = render(view({ source: { uri: 'http://localhost/', headers: { Cookie: 'token=1' } } }));
  expect(decodeURIComponent(document.cookie)).toContain('"Cookie":"token=1"');
  // The first load event ends the headers: the cookie is written again with an age of 0, which
  // deletes it.
  frame().dispatchEvent(new Event('load'));
  expect(document.cookie).toBe('');
  // The load event has also started the timer that waits for the page's answer. Unmounting clears
  // it, so it can't report a failure later.
  unmount();
});

test('A page that failed, and a phone without a connection', async () => {
  const { unmount } = render(view());
  await webPage(frame()).tell('start', { url: uri, status: 503 });
  expect(heard).toHaveBeenLastCalledWith('status', 503);
  unmount();

  phone.set({ isOffline: true });
  render(view());
  // -2 is Android's code for a missing connection, while an iPhone would give -1009. The error
  // comes during the mount, without any word from a page.
  expect(heard).toHaveBeenLastCalledWith('error', -2);
});
