/*
 * Checks when the provider refreshes the tokens, by moving fake timers forward and counting the
 * requests in the sandbox's log. Each test logs in and renders the provider through `start`, then
 * changes one condition, such as the clock, the tokens' life, the connection or the server's
 * answers. The counts are totals since the login, so later checks in a test include the earlier
 * requests.
 */
import { act, cleanup, render } from '@testing-library/react';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { sessions } from '@sandbox/identity/sessions';
import { setClock, uptime } from '@/core/platform/clock';
import { phone } from '@/core/platform/phone-panel/phone';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { accessTokenAtom } from '@/core/session/state/auth';
import { RefreshTokensProvider } from './RefreshTokensProvider';

const sandbox = testSandbox();
const count = (name: string) => sandbox.log.list().filter((entry) => entry.name === name).length;
/**
 * The async variant lets promises settle between timers, which requests need in order to finish.
 */
const passMinutes = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockReturnValue();
});
afterEach(async () => {
  // Ends the session while the timers are still fake, so that no login is carried over to the next
  // test.
  await act(logout);
  phone.reset();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function start() {
  const tokens = logIn(sandbox);
  render(<RefreshTokensProvider>The app</RefreshTokensProvider>);
  // 0.01 minutes are 600 ms, time for the first request and its response.
  await passMinutes(0.01);
  return tokens;
}

// The sandbox's tokens are valid for ten minutes.
it('refreshes the tokens each time that half of their validity has passed', async () => {
  await start();
  // Just short of half of ten minutes. The next 0.2 pass the halfway point, and 5.1 more pass that
  // of the new tokens.
  await passMinutes(4.9);
  expect(count('/token')).toBe(0);
  await passMinutes(0.2);
  expect(count('/token')).toBe(1);
  await passMinutes(5.1);
  expect(count('/token')).toBe(2);
  // One at the start and one after each of the two refreshes.
  expect(count('WhoAmI')).toBe(3);
});

it('waits as long on a phone whose clock is almost a token’s life ahead', async () => {
  const time = new Date().toISOString();
  // 599 seconds, one less than the tokens' ten minutes. The sandbox is set to the time before the
  // shift, so only the phone is ahead.
  jest.setSystemTime(Date.now() + 599_000);
  sandbox.reset(time);
  // Until the first response, the app goes by the phone's clock.
  setClock(new Date().toUTCString(), uptime());
  await start();
  await passMinutes(4.9);
  expect(count('/token')).toBe(0);
});

it('refreshes tokens with a short life at most every ten seconds', async () => {
  // Half of this life would be two seconds, or about 30 refreshes in a minute. One every ten
  // seconds allows 6.
  jest.replaceProperty(process, 'env', { ...process.env, SANDBOX_TOKEN_LIFE: '4' });
  await start();
  for (let second = 0; second < 60; second += 1) await passMinutes(1 / 60);
  expect(count('/token')).toBeLessThanOrEqual(6);
});

it('after a long absence, refreshes the tokens beside the first operation', async () => {
  await start();
  cleanup();
  phone.set({ skippedMinutes: 60 });
  sessions(sandbox.world).expireAll();
  // Holds back the response, so the refresh counted below can't have waited for it.
  const letGo = sandbox.faults.hold('WhoAmI');
  render(<RefreshTokensProvider>The app</RefreshTokensProvider>);
  await passMinutes(0.01);
  expect(count('/token')).toBe(1);
  letGo();
  await passMinutes(0.01);
  expect(count('/token')).toBe(1);
  // The first run asked once, and this one again with the new token.
  expect(count('WhoAmI')).toBeGreaterThan(2);
});

it('waits while the phone is offline', async () => {
  await start();
  act(() => phone.set({ isOffline: true }));
  // Well past the halfway point, so a refresh is due but held back until the connection returns.
  await passMinutes(8);
  expect(count('/token')).toBe(0);
  act(() => phone.set({ isOffline: false }));
  await passMinutes(1.1);
  expect(count('/token')).toBe(1);
});

it("repeats a failed request for the tokens' expiry at growing intervals, and refreshes nothing meanwhile", async () => {
  // Without `times`, the fault isn't limited to one request, and the expiry stays unknown for the
  // whole test.
  sandbox.faults.add({ operation: 'WhoAmI', kind: 'drop' });
  const tokens = await start();
  await passMinutes(10);
  // More than 6 shows that the tries go on. Fewer than 20 in ten minutes shows that they thin out:
  // one every ten seconds would make about 60.
  expect(count('WhoAmI')).toBeGreaterThan(6);
  expect(count('WhoAmI')).toBeLessThan(20);
  expect(count('/token')).toBe(0);
  expect(store.get(accessTokenAtom)).toBe(tokens.access_token);
});
