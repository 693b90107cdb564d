import { captureException } from '@/core/crash';
import { store } from '@/core/state/store';
import { endSession } from '@/core/session/endSession';
import { getSession } from '@/core/session/onLogout';
import { isRefreshingTokensAtom } from '@/core/session/state/auth';
import { FatalError, FetchErrorReason, NonFatalError, RetriableError } from './errors';
import { fetcher, parseResponseJSON } from './fetcher';
import { getRefreshTokensURL, tokensToAuthState, type Tokens } from './identity';
import { getNewestRefreshToken, keepTokens } from './keepTokens';
import { onFatalError } from './onFatalError';

export const DEFAULT_RETRY_DELAY = 1000;
export const ERROR_PREFIX = '[REFRESH_TOKENS]: ';
const LONGEST_DELAY = 30_000;

export const RefreshTokensErrorReason = {
  MaxRetriesReached: 'MAX_RETRIES_REACHED',
  RefreshTokenMissing: 'REFRESH_TOKEN_MISSING',
} as const;

const prefixError = (reason: string) => ERROR_PREFIX + reason;

export type RefreshOptions = {
  /** Rejects on failure, instead of resolving to undefined. */
  throwErrors?: boolean;
  /**
   * Milliseconds between two attempts. If no request needs the tokens now, the interval doubles each time, up to half
   * a minute.
   */
  retryDelay?: number;
  maxRetries?: number;
  /** Called after each failure that a retry may mend. Returning true ends the attempts. */
  retryUntilTrue?: () => boolean | Promise<boolean>;
  onRetriableError?: (error: RetriableError) => void;
  onNonFatalError?: (error: NonFatalError) => void;
  onSuccess?: (tokens: Tokens) => void;
};

/** Whether a request waits for the new tokens. The timer that refreshes them early doesn't need them yet. */
let isAwaited = false;
let endPause: (() => void) | undefined;

const pause = (ms: number) =>
  new Promise<void>((resolve) => {
    endPause = resolve;
    setTimeout(resolve, ms);
  });

async function requestTokens(): Promise<Tokens> {
  const refreshToken = await getNewestRefreshToken();
  if (!refreshToken) throw new FatalError(prefixError(RefreshTokensErrorReason.RefreshTokenMissing));
  const response = await fetcher(getRefreshTokensURL(refreshToken));
  // If the response has no new refresh token, the old one stays valid.
  return { refreshToken, ...tokensToAuthState(await parseResponseJSON(response)) };
}

/** Repeats the request until it succeeds, is refused or has no retry left. */
async function persist(options: RefreshOptions, checkSession: () => void): Promise<Tokens> {
  const { maxRetries, retryUntilTrue, onRetriableError, retryDelay = DEFAULT_RETRY_DELAY } = options;
  for (let retries = 0; ; retries += 1) {
    try {
      return await requestTokens();
    } catch (error) {
      checkSession();
      console.log('Error while refreshing tokens', error);
      if (!(error instanceof RetriableError)) throw error;
      if (retries === 0) onRetriableError?.(error);
      if (maxRetries === undefined && !retryUntilTrue) throw error;
      const isLast = maxRetries === undefined ? await retryUntilTrue?.() : retries >= maxRetries;
      if (isLast) throw new NonFatalError(prefixError(RefreshTokensErrorReason.MaxRetriesReached));
    }
    await pause(isAwaited ? retryDelay : Math.min(retryDelay * 2 ** retries, LONGEST_DELAY));
    checkSession();
  }
}

function handleFailure(error: unknown, { onNonFatalError }: RefreshOptions) {
  console.log('Error while trying to refresh tokens. Giving up: ', error);
  const reasons: string[] = Object.values(FetchErrorReason);
  const isRefused = error instanceof FatalError && reasons.includes(error.message);
  if (!isRefused) captureException(error, { tags: { namespace: 'auth' } });
  if (error instanceof NonFatalError) onNonFatalError?.(error);
  if (error instanceof FatalError) onFatalError();
}

async function refresh(options: RefreshOptions): Promise<Tokens | undefined> {
  const session = getSession();
  const isOver = () => session !== getSession();
  const checkSession = () => {
    if (isOver()) throw new Error(`${ERROR_PREFIX}the session has ended`);
  };
  try {
    const tokens = await persist(options, checkSession);
    // The log-out had only the old tokens, which the service may no longer accept.
    if (isOver()) void endSession(tokens);
    checkSession();
    console.log(`${ERROR_PREFIX}tokens refreshed successfully.`);
    await keepTokens(tokens);
    options.onSuccess?.(tokens);
    return tokens;
  } catch (error) {
    if (!isOver()) handleFailure(error, options);
    if (options.throwErrors) throw error;
    return undefined;
  } finally {
    // After a log-out this flag belongs to the next session.
    if (!isOver()) store.set(isRefreshingTokensAtom, false);
  }
}

let running: Promise<Tokens | undefined> | undefined;

/** Refreshes the tokens. Only one refresh runs at a time, and simultaneous callers share its result. */
export function refreshTokens(options: RefreshOptions = {}): Promise<Tokens | undefined> {
  if (store.get(isRefreshingTokensAtom) && running) {
    console.log(`${ERROR_PREFIX}Already refreshing tokens. Waiting for refresh to finish`);
    if (!isAwaited) endPause?.();
    isAwaited = true;
    return running;
  }
  store.set(isRefreshingTokensAtom, true);
  isAwaited = !options.retryUntilTrue;
  running = refresh(options);
  return running;
}
