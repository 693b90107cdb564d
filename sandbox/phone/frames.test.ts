/*
 * Checks how traffic is adapted to an iframe: `toFrame` with redirects, pages, errors and a
 * missing answer, and `fromFrame` with the cookie that carries a web view's headers.
 */
import { fromFrame, toFrame } from './frames';

/**
 * Given headers replace the default ones. With `{}` the request comes from outside a frame, and
 * the cookie test has to repeat `sec-fetch-dest`.
 */
const asked = (address: string, headers: Record<string, string> = { 'sec-fetch-dest': 'iframe' }) =>
  new Request(new URL(address, 'http://localhost:8080'), { headers });

const page = (markup: string, init?: ResponseInit) =>
  new Response(markup, { ...init, headers: { 'content-type': 'text/html', ...init?.headers } });

test('A redirect to the app becomes a page that reports the address to the app', async () => {
  const redirect = (location: string) => new Response(null, { status: 302, headers: { location } });
  // The quotes in `state` must come out escaped, or they would end the `data-address` attribute
  // early.
  const answer = await toFrame(asked('/authorize'), redirect('larkspire://login?code=1&state="2"'));
  expect(answer!.status).toBe(200);
  expect(await answer!.text()).toContain('data-address="larkspire://login?code=1&#38;state=&#34;2&#34;"');

  expect((await toFrame(asked('/authorize'), redirect('/account')))!.status).toBe(302);
  // Outside of a frame, the redirect stays as it is.
  expect((await toFrame(asked('/authorize', {}), redirect('larkspire://login')))!.status).toBe(302);
});

// The doctype has to stay in front of the script, or the browser would show the page in quirks
// mode.
test.each([
  ['a page', page('<!doctype html><title>Bills</title>'), /^<!doctype html><script .*data-status="200"/],
  ['a page that failed', page('<title>No</title>', { status: 500 }), /^<script .*data-status="500"/],
  ['a bare error', Response.json({ error: '<b>' }, { status: 403 }), /data-status="403".*&#60;b&#62;/],
  ['an unknown path', undefined, /data-status="404"/],
])('%s gets the script that reports its status to the app', async (_, response, expected) => {
  const answer = await toFrame(asked('/bills'), response);
  expect(answer!.status).toBe(response?.status ?? 404);
  expect(await answer!.text()).toMatch(expected);
});

test('The headers of a web view reach the services', () => {
  const headers = { cookie: 'qv-access-token=1; Secure', 'user-agent': 'QV' };
  // The encoding matters: the bare semicolon in the inner cookie would end this cookie's value.
  const cookie = `other=1; web-view-headers=${encodeURIComponent(JSON.stringify(headers))}`;
  const request = fromFrame(asked('/account', { cookie, 'sec-fetch-dest': 'iframe' }));
  expect(Object.fromEntries(request.headers)).toMatchObject(headers);
});
