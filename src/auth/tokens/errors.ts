/** What the callers of the identity service tell apart. */

/** Worth another attempt. */
export class RetriableError extends Error {
  override name = 'RetriableError';
}

/** The service has refused, or there is nothing to ask with. */
export class FatalError extends Error {
  override name = 'FatalError';
}

/** Given up for now. The session goes on. */
export class NonFatalError extends Error {
  override name = 'NonFatalError';
}

export const FetchErrorReason = { BadRequest: 'BAD_REQUEST' } as const;
