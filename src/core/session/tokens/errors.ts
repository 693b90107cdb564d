/** What the callers of the identity service tell apart. */

/** Worth another attempt. */
export class RetriableError extends Error {
  override name = 'RetriableError';
}

/** What the service has answered in place of what it was asked for. */
export class ErrorWithCode extends RetriableError {
  constructor(readonly code: number) {
    super(`The identity service answered ${code}`);
  }
}

/** The service has refused, or there is nothing to ask with. */
export class FatalError extends Error {
  override name = 'FatalError';
}

/** Given up for now. The session goes on. */
export class NonFatalError extends Error {
  override name = 'NonFatalError';
}

export const FetchErrorReason = {
  /** The service refuses what was sent: a password, a code, a refresh token. */
  BadRequest: 'BAD_REQUEST',
  /** The service doesn't know the access token, or not any more. */
  Unauthorized: 'UNAUTHORIZED',
} as const;
