/*
 * Runs `refreshTokens` against the sandbox's identity service on a fake clock. Faults on `/token`
 * make attempts fail, hang or arrive late, and the tests move the clock through the pauses between
 * retries. The request log shows how many attempts were made, and the store shows whether the
 * session survived. The later tests cover refreshes that overlap with another caller, a log-out or
 * the next login.
 */
import { sessions } from '@sandbox/identity/sessions';
import { logIn, testSandbox } from '@tests/support/sandbox';
import { RootNavigation } from '@/core/navigation';
import { store } from '@/core/state/store';
import { logout } from '@/core/session/logout';
import { accessTokenAtom, authStateAtom, isLoggedInAtom, refreshTokenAtom } from '@/core/session/state/auth';
import { RetriableError } from './errors';
import { refreshTokens } from './refreshTokens';

const sandbox = testSandbox();
const tokenRequests = () => sandbox.log.list().filter(({ path }) => path.startsWith('/token'));
/**
 * Promises are settled along the way too, so `pass(0)` lets a request and its answer through
 * without moving the clock.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockReturnValue();
});
afterEach(async () => {
  // A refresh that is still running then fails its session check, instead of storing its tokens
  // during the next test.
  await logout();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('refreshes the tokens once for simultaneous callers, and leaves the rest of the auth state alone', async () => {
  const old = logIn(sandbox);
  store.set(authStateAtom, { isBiometricsRequired: true, biometricsFailedCount: 2 });
  const onSuccess = jest.fn();
  // The first call sets the flag and `running` before it returns, so the other two get the same
  // promise. Their options are ignored, which is why `onSuccess` runs once.
  const asked = [refreshTokens({ onSuccess }), refreshTokens({ onSuccess }), refreshTokens()];
  expect(store.get(authStateAtom).isRefreshingTokens).toBe(true);
  await pass(0);
  const [tokens, ...others] = await Promise.all(asked);
  expect(others).toEqual([tokens, tokens]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(tokenRequests()).toHaveLength(1);
  expect(tokens?.accessToken).not.toBe(old.access_token);
  expect(store.get(authStateAtom)).toMatchObject({
    ...tokens,
    isRefreshingTokens: false,
    isBiometricsRequired: true,
    biometricsFailedCount: 2,
  });
  // This is the copy for the wallet extension. `getNewestRefreshToken` prefers it to the app's own
  // state, so it must hold the new tokens as well.
  expect(JSON.parse(localStorage.getItem('group-store/tokens')!)).toEqual(tokens);
});

it('retries each second, and after the last retry fails without ending the session', async () => {
  logIn(sandbox);
  sandbox.faults.add({ path: '/token', kind: 'status', status: 503 });
  const onRetriableError = jest.fn();
  const onNonFatalError = jest.fn();
  // The expectation is attached before the clock moves. Otherwise the promise would reject during
  // `pass` with nothing handling it.
  const refresh = expect(
    refreshTokens({ maxRetries: 5, throwErrors: true, onRetriableError, onNonFatalError }),
  ).rejects.toThrow('[REFRESH_TOKENS]: MAX_RETRIES_REACHED');
  const counts: number[] = [];
  // Without `retryUntilTrue` the refresh counts as awaited, so the pause stays at one second. The
  // first attempt and five retries make six requests, and the sixth failure ends the refresh.
  for (const second of [0, 1, 1, 1, 1, 1]) {
    await pass(second * 1000);
    counts.push(tokenRequests().length);
  }
  await refresh;
  expect(counts).toEqual([1, 2, 3, 4, 5, 6]);
  // Only the first failure is reported to this callback, although six attempts fail.
  expect(onRetriableError).toHaveBeenCalledTimes(1);
  expect(onNonFatalError).toHaveBeenCalledTimes(1);
  expect(store.get(isLoggedInAtom)).toBe(true);
  expect(store.get(authStateAtom).isRefreshingTokens).toBe(false);
});

// Status 403 isn't among the refusals in `fetcher`, so it is retried, unlike 400 and 401. The
// hanging request must first reach the time limit in `fetcher`, so that case needs more than the
// one-second pause.
it.each([
  { name: 'drops the connection', fault: { kind: 'drop' }, after: 1000 },
  { name: 'loses the answer', fault: { kind: 'lost' }, after: 1000 },
  { name: 'answers with a page', fault: { kind: 'garbage' }, after: 1000 },
  { name: 'is forbidden by a gateway', fault: { kind: 'status', status: 403 }, after: 1000 },
  { name: 'hangs', fault: { kind: 'slow', ms: 3_600_000 }, after: 30_000 },
])('succeeds with a retry if the service $name', async ({ fault, after }) => {
  logIn(sandbox);
  sandbox.faults.add({ path: '/token', times: 1, ...fault });
  const refresh = refreshTokens({ maxRetries: 1 });
  await pass(after);
  expect(await refresh).toMatchObject({ accessToken: store.get(accessTokenAtom) });
  expect(tokenRequests()).toHaveLength(2);
});

// The old refresh token is kept if the response has none. Without an access token the response
// counts as a retriable failure, and as no retries were asked for, the result is undefined and the
// store keeps its tokens.
it.each([
  { answer: { access_token: 'new' }, kept: { accessToken: 'new', refreshToken: 'old' } },
  { answer: { refresh_token: 'new' }, kept: undefined },
  { answer: null, kept: undefined },
])('reads the tokens from the response $answer', async ({ answer, kept }) => {
  store.set(authStateAtom, { accessToken: 'old', refreshToken: 'old' });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(answer));
  expect(await refreshTokens()).toEqual(kept);
  expect(store.get(authStateAtom)).toMatchObject(kept ?? { accessToken: 'old', refreshToken: 'old' });
});

it('logs out without a retry when the service refuses, and sends no request without a refresh token', async () => {
  logIn(sandbox);
  sessions(sandbox.world).revokeAll();
  // A refusal is a `FatalError`, which `persist` throws on at once, so the five retries stay
  // unused.
  await expect(refreshTokens({ maxRetries: 5, throwErrors: true })).rejects.toThrow('BAD_REQUEST');
  expect(tokenRequests()).toHaveLength(1);
  expect(store.get(isLoggedInAtom)).toBe(false);
  // After the log-out there is no refresh token left, so `requestTokens` throws before it calls
  // `fetcher`.
  await expect(refreshTokens({ throwErrors: true })).rejects.toThrow('REFRESH_TOKEN_MISSING');
  expect(tokenRequests()).toHaveLength(1);
});

it('opens the screen of an expired session when the service refuses, and logs out if it is open already', async () => {
  jest.spyOn(RootNavigation, 'isReady').mockReturnValue(true);
  const route = jest.spyOn(RootNavigation, 'getCurrentRoute').mockReturnValue({ key: '', name: 'Dashboard' });
  const push = jest.spyOn(RootNavigation, 'push').mockReturnValue();
  logIn(sandbox);
  sessions(sandbox.world).revokeAll();
  await refreshTokens();
  expect(push).toHaveBeenCalledWith('SessionExpiredExpired');
  expect(store.get(isLoggedInAtom)).toBe(true);
  // With the expired screen already open, `onFatalError` logs out instead of pushing it a second
  // time.
  route.mockReturnValue({ key: '', name: 'SessionExpiredExpired' });
  await refreshTokens();
  expect(push).toHaveBeenCalledTimes(1);
  expect(store.get(isLoggedInAtom)).toBe(false);
});

it('tries once by default, and with `retryUntilTrue` until that returns true', async () => {
  logIn(sandbox);
  sandbox.faults.add({ path: '/token', kind: 'drop' });
  // With neither `maxRetries` nor `retryUntilTrue`, the first error is thrown as it is, not
  // wrapped in a `NonFatalError`.
  await expect(refreshTokens({ throwErrors: true })).rejects.toThrow(RetriableError);
  expect(tokenRequests()).toHaveLength(1);
  const end = Date.now() + 60_000;
  // The pauses double from 1 second up to the limit of 30, so attempts start after 0, 1, 3, 7, 15,
  // 31 and 61 seconds. After 50 seconds the refresh is still pausing, and the failure at 61 is the
  // first one past the end.
  const refresh = refreshTokens({ retryUntilTrue: () => Date.now() >= end });
  await pass(50_000);
  expect(store.get(authStateAtom).isRefreshingTokens).toBe(true);
  await pass(30_000);
  expect(await refresh).toBeUndefined();
  expect(store.get(isLoggedInAtom)).toBe(true);
});

it('retries at growing intervals while no request needs the tokens, and at once when one does', async () => {
  logIn(sandbox);
  sandbox.faults.add({ path: '/token', kind: 'drop' });
  const early = refreshTokens({ retryUntilTrue: () => false });
  // One attempt at the start, then retries after 1, 3, 7 and 15 seconds.
  await pass(20_000);
  expect(tokenRequests()).toHaveLength(5);
  sandbox.faults.clear();
  // The next retry would come only after 31 seconds. A caller without `retryUntilTrue` ends the
  // pause, so the attempt starts at once and the first caller gets its tokens.
  void refreshTokens();
  await pass(0);
  expect(await early).toMatchObject({ accessToken: store.get(accessTokenAtom) });
});

it('ends the session of tokens that arrive after a log-out if the service accepts no older ones', async () => {
  logIn(sandbox);
  sessions(sandbox.world).expireAll();
  const letGo = sandbox.faults.hold('/token');
  const late = refreshTokens();
  await pass(0);
  // Added once the first request is under way, so that it hits the log-out's attempt and not the
  // held one.
  sandbox.faults.add({ path: '/token', kind: 'status', status: 400 });
  await logout();
  await pass(0);
  // The log-out had only the old tokens, so the service still has the session.
  expect(sessions(sandbox.world).customers()).not.toEqual([]);
  letGo();
  await late;
  // `refresh` hands the late tokens to `endSession` without waiting for it, so its request needs
  // another turn.
  await pass(0);
  expect(sessions(sandbox.world).customers()).toEqual([]);
});

it('drops tokens that arrive after a log-out, and doesn’t disturb the next session’s refresh', async () => {
  logIn(sandbox);
  sandbox.faults.add({ path: '/token', kind: 'slow', ms: 5000, times: 1 });
  const onRetriableError = jest.fn();
  const late = refreshTokens({ maxRetries: 5, onRetriableError });
  // The first request must take its fault before the second is added, or the delays could be mixed
  // up.
  await pass(0);
  await logout();
  const next = logIn(sandbox);
  sandbox.faults.add({ path: '/token', kind: 'slow', ms: 9000, times: 1 });
  const refresh = refreshTokens();
  await pass(5000);
  expect(await late).toBeUndefined();
  expect(store.get(refreshTokenAtom)).toBe(next.refresh_token);
  // The late refresh ended after 5 of the 9 seconds that the new one takes. It must not clear the
  // flag, or another caller would start a second refresh beside the running one.
  expect(store.get(authStateAtom).isRefreshingTokens).toBe(true);
  await pass(4000);
  expect(await refresh).toMatchObject({ refreshToken: store.get(refreshTokenAtom) });
  expect(tokenRequests()).toHaveLength(2);
  // The late request itself succeeded. The session check after it throws outside the retry loop,
  // so nothing is reported or repeated.
  expect(onRetriableError).not.toHaveBeenCalled();
});
