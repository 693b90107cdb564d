/** A request to the identity service failed, but a retry may succeed. */
export class RetriableError extends Error {
  override name = 'RetriableError';
}

/** The identity service responded with an error status. */
export class ErrorWithCode extends RetriableError {
  constructor(readonly code: number) {
    super(`The identity service answered ${code}`);
  }
}

/** The identity service refused the request, or there is no refresh token. A retry would fail too. */
export class FatalError extends Error {
  override name = 'FatalError';
}

/** All retries failed. The session stays valid. */
export class NonFatalError extends Error {
  override name = 'NonFatalError';
}

export const FetchErrorReason = {
  /** HTTP 400: a wrong password or code, or an invalid refresh token. */
  BadRequest: 'BAD_REQUEST',
  /** HTTP 401: the access token is invalid or has expired. */
  Unauthorized: 'UNAUTHORIZED',
} as const;
