import { buildSettings } from '@/core/buildSettings';
import { ErrorWithCode, FatalError, FetchErrorReason, RetriableError } from './errors';

/**
 * The identity service refuses requests with these statuses. All others may come from a proxy or a deployment, so a
 * retry may succeed.
 */
const REFUSALS: Partial<Record<number, string>> = {
  400: FetchErrorReason.BadRequest,
  401: FetchErrorReason.Unauthorized,
};

type Options = { headers?: Record<string, string>; body?: string };

/** Sends a request to the identity service. Its errors don't contain the address, which may hold a token. */
export async function fetcher(url: string, options?: Options): Promise<Response> {
  const signal = AbortSignal.timeout(buildSettings.requestLimit);
  const response = await fetch(url, { method: 'POST', ...options, signal }).catch(() => {
    throw new RetriableError('The identity service was not reached');
  });
  const refusal = REFUSALS[response.status];
  if (refusal) throw new FatalError(refusal);
  if (!response.ok) throw new ErrorWithCode(response.status);
  return response;
}

export async function parseResponseJSON(response: Response): Promise<unknown> {
  try {
    return await response.json();
  } catch {
    // The parser's error quotes the response, which may hold a token.
    throw new RetriableError('The identity service gave an unreadable answer');
  }
}
