import { CombinedGraphQLErrors, type DefaultContext } from '@apollo/client';
import { randomKey } from '@/core/randomKey';

/** The outcome of a request that changes something, or of a payment at the customer's bank. */
export type Outcome<Input, Result = unknown> = (
  | { status: 'done'; result: Result }
  /** The server or the bank has said no, so nothing has changed. */
  | { status: 'refused'; error: unknown }
  /** The answer was lost or says nothing. The server may have done it. */
  | { status: 'unconfirmed'; error: unknown }
  /** Nothing was sent, since the phone was offline or the customer had left. */
  | { status: 'unsent' }
) & { input: Input };

type Details = { /** The reason of the bank, such as PAYMENT_REFUSED. */ reason?: string; cause?: unknown };

class Failure extends Error {
  readonly status: 'refused' | 'unsent';
  readonly reason?: string;
  constructor(status: Failure['status'], message: string, { reason, cause }: Details = {}) {
    super(message, { cause });
    this.status = status;
    this.reason = reason;
  }
}

/** The error for a change that certainly wasn't made. */
export const refused = (message: string, details?: Details) => new Failure('refused', message, details);

/** The error for a change that the customer has left before it was sent. */
export const unsent = () => new Failure('unsent', 'Nothing was sent');

/**
 * Returns the result in the response to a change. The API says no with `false`. After `null` nobody knows whether the
 * change was made.
 */
export function confirmed<Result>(result: Result, message = 'The API has refused the change') {
  if (result === false) throw refused(message);
  if (result === null || result === undefined) throw new Error(`${message}, or its response is incomplete`);
  return result as Exclude<NonNullable<Result>, false>;
}

/** The codes with which the API says no. After others, the change may have been made. */
const REFUSAL =
  /^(BAD_REQUEST|BAD_USER_INPUT|FORBIDDEN|NOT_FOUND|PAYMENT_FAILED|UNAUTHENTICATED|GRAPHQL_(PARSE|VALIDATION)_FAILED)$/;

type Extensions = { code?: string; reason?: string; exception?: { problems?: object }; httpStatus?: number };

/** Whether the API has said no. For a payment, neither a message alone nor an answer with HTTP 5xx proves it. */
function saysNo(error: unknown, isPayment: boolean) {
  const isNo = ({ code, reason, exception, httpStatus = 200 }: Extensions) => {
    // The network may have sent the request twice, and the first one may still be under way.
    if (reason && /IN_PROGRESS$/.test(reason)) return false;
    const hasProof = REFUSAL.test(code ?? '') || reason || exception?.problems;
    if (httpStatus >= 500) return hasProof && !isPayment;
    return hasProof || (!isPayment && (!code || code === 'CONFLICT'));
  };
  return CombinedGraphQLErrors.is(error) && error.errors.every(({ extensions }) => isNo(extensions ?? {}));
}

/** Sorts the error of a change. */
export function statusOf(error: unknown): 'refused' | 'unconfirmed' | 'unsent' {
  if (error instanceof Failure) return error.status;
  return saysNo(error, false) ? 'refused' : 'unconfirmed';
}

/** Sends a request that moves money. Without a proof that the API has refused it, it counts as unconfirmed. */
export const moveMoney = <Result>(request: () => Promise<Result>) =>
  request().catch((error: unknown) => {
    if (error instanceof Failure || saysNo(error, true)) throw error;
    throw new Error('Nobody knows whether the money has moved', { cause: error });
  });

/** The first `reason` in the API's errors, or the bank's, such as PAYMENT_REFUSED. */
export function getFirstGqlErrorReason(error: unknown) {
  if (error instanceof Failure) return error.reason;
  if (!CombinedGraphQLErrors.is(error)) return undefined;
  const reasons = error.errors.map(({ extensions }) => extensions?.reason);
  return reasons.find((reason): reason is string => typeof reason === 'string' && reason !== '');
}

/**
 * Options for a mutation that must be made only once. An answer from the cache could belong to another one. The
 * idempotency key tells the server that a request is still the same one when the network sends it again, as it does after
 * a broken connection.
 */
export const once = (context?: DefaultContext, key = randomKey()) => ({
  fetchPolicy: 'no-cache' as const,
  context: { ...context, headers: { 'idempotency-key': key } },
});
