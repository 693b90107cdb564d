import { settings } from '@/core/settings';
import { ErrorWithCode, FatalError, FetchErrorReason, RetriableError } from './errors';

/** The service's own refusals. Any other failure may pass: a proxy, a deployment, a lost connection. */
const REFUSALS: Partial<Record<number, string>> = {
  400: FetchErrorReason.BadRequest,
  401: FetchErrorReason.Unauthorized,
};

type Options = { headers?: Record<string, string>; body?: string };

/** A request to the identity service. Messages of its errors name no address, since that may carry a token. */
export async function fetcher(url: string, options?: Options): Promise<Response> {
  const signal = AbortSignal.timeout(settings.requestLimit);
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
    // The parser's own message quotes the text, which may hold a token.
    throw new RetriableError('The identity service gave an unreadable answer');
  }
}
