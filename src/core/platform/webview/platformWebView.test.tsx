/*
 * Checks which events the view sends for what a frame's page reports. `webPage(...).tell` plays
 * the page's part, while the simulated phone decides the system and the connection. One mock
 * records the events in order, so a test can compare the whole sequence.
 */
import { render, screen } from '@testing-library/react';
import { webPage } from '@tests/support/webPage';
import { phone } from '../phone-panel/phone';
import { PlatformWebView, type PlatformWebViewProps } from '.';

const uri = 'http://localhost/authorize';
const heard = jest.fn();

/**
 * Messages are recorded as bare text, the other events with their name first. The props come last,
 * so that a test can replace any default.
 */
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

test('Messages of other frames and windows are ignored', async () => {
  render(view());
  const other = document.body.appendChild(document.createElement('iframe'));
  // Mounting has already recorded a start, which would break the check for silence below.
  heard.mockClear();

  await webPage(other).tell('message', { data: 'from another frame' });
  await webPage(other).tell('leave', { url: 'larkspire://login?code=stolen' });
  window.dispatchEvent(
    new MessageEvent('message', { source: window, data: { webView: 'message', data: 'app' } }),
  );
  window.dispatchEvent(new MessageEvent('message', { data: { webView: 'message', data: 'nobody' } }));
  expect(heard).not.toHaveBeenCalled();

  // The frame's own message gets through, so the silence above doesn't come from a missing
  // listener.
  await webPage(frame()).tell('message', { data: 'mine' });
  expect(heard.mock.calls).toEqual([['mine']]);
});

test.each([
  ['android', -10],
  ['ios', -1002],
] as const)('A redirect into the app starts to load and fails, as on %s', async (os, code) => {
  phone.set({ os });
  render(view({ originWhitelist: ['larkspire://login', 'http://*'] }));
  // The whitelist has to contain the app's scheme: otherwise the phone would get the address, and
  // the view would send neither a start nor an error.
  await webPage(frame()).tell('leave', { url: 'larkspire://login?code=1' });
  expect(heard.mock.calls).toEqual([
    ['start', uri],
    ['start', 'larkspire://login?code=1'],
    ['error', code],
  ]);
  screen.getByText(`Failed with ${code}`);
});

test('The phone opens the addresses that the view may not load', async () => {
  const open = jest.spyOn(window, 'open').mockReturnValue(null);
  render(view({ originWhitelist: ['http://localhost'] }));
  await webPage(frame()).tell('leave', { url: 'tel:0800' });
  await webPage(frame()).tell('request', { url: 'https://shop.example/' });
  expect(phone.state.lastDialled).toBe('0800');
  expect(open).toHaveBeenCalledWith('https://shop.example/', '_blank', 'noopener');
  expect(heard.mock.calls).toEqual([['start', uri]]);
});

test('A new address loads the page again, but a render with new headers doesn’t', () => {
  const withToken = (token: string) => ({ source: { uri, headers: { Cookie: `token=${token}` } } });
  const { rerender } = render(view(withToken('1')));
  const first = frame();
  rerender(view(withToken('2')));
  // The same element means that nothing was loaded again: the kept source leaves the frame's key
  // as it was.
  expect(frame()).toBe(first);
  rerender(view({ source: { uri: `${uri}?again` } }));
  expect(frame()).not.toBe(first);
});

test('Headers are sent only with the first request', () => {
  // The cookie gets the path of the address. With "/" the test's own document can read it, too.
  const { unmount } = render(view({ source: { uri: 'http://localhost/', headers: { Cookie: 'token=1' } } }));
  expect(decodeURIComponent(document.cookie)).toContain('"Cookie":"token=1"');
  frame().dispatchEvent(new Event('load'));
  expect(document.cookie).toBe('');
  unmount();
});

test('A failed page and a missing connection are reported', async () => {
  const { unmount } = render(view());
  // The address is the one already loading, so no second start is sent. A status from 400 up
  // counts as an HTTP error, not as a failed load.
  await webPage(frame()).tell('start', { url: uri, status: 503 });
  expect(heard).toHaveBeenLastCalledWith('status', 503);
  unmount();

  // The connection is checked when the view mounts, so this has to come before the render.
  phone.set({ isOffline: true });
  render(view());
  expect(heard).toHaveBeenLastCalledWith('error', -2);
});
