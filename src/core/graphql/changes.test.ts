/*
 * Checks how the errors of a change are sorted, once for an ordinary change and once for a
 * payment. Each row holds the two expected statuses, a description and the error. Where the two
 * differ, the payment is the more cautious one.
 */
import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { confirmed, moveMoney, refused, statusOf, unsent } from './changes';

/**
 * Without extensions the error has nothing but its message, which the cast lets through.
 */
const apiError = (extensions?: object) =>
  new CombinedGraphQLErrors({
    data: null,
    errors: [{ message: 'upstream request timeout', extensions } as never],
  });

/**
 * Turns what `confirmed` throws into a value for the table.
 */
const errorOf = (run: () => unknown) => {
  try {
    return run();
  } catch (error) {
    return error;
  }
};

/**
 * The first status is for the change, the second for the payment.
 */
const REFUSED = ['refused', 'refused'] as const;
const UNCONFIRMED = ['unconfirmed', 'unconfirmed'] as const;
const TEXTS = { exception: { problems: { email: 'Taken' } } };

test.each([
  [REFUSED, 'an error with a code that says no', apiError({ code: 'BAD_USER_INPUT', reason: null })],
  [REFUSED, 'a reason', apiError({ code: 'INTERNAL_SERVER_ERROR', reason: 'PAYMENT_REFUSED' })],
  [REFUSED, 'texts for the customer', apiError({ code: 'INTERNAL_SERVER_ERROR', ...TEXTS })],
  [REFUSED, 'false', errorOf(() => confirmed(false))],
  [REFUSED, 'a rejection by the bank', refused('No', { reason: 'PAYMENT_REFUSED' })],
  [['refused', 'unconfirmed'], 'an error with nothing but a message', apiError()],
  [['refused', 'unconfirmed'], 'a no with HTTP 500', apiError({ code: 'UNAUTHENTICATED', httpStatus: 500 })],
  [UNCONFIRMED, 'a message with HTTP 504', apiError({ httpStatus: 504 })],
  [
    UNCONFIRMED,
    'a technical error',
    apiError({ code: 'INTERNAL_SERVER_ERROR', exception: { stacktrace: [] } }),
  ],
  [['refused', 'unconfirmed'], 'a conflict', apiError({ code: 'CONFLICT' })],
  [UNCONFIRMED, 'a change in progress', apiError({ reason: 'REFUND_ALREADY_IN_PROGRESS', code: 'X' })],
  [UNCONFIRMED, 'a code that nobody knows', apiError({ code: 'DOWNSTREAM_SERVICE_ERROR' })],
  [
    UNCONFIRMED,
    'HTTP 504',
    new ServerError('Gateway timeout', { response: new Response('', { status: 504 }), bodyText: '' }),
  ],
  [UNCONFIRMED, 'no answer', new Error('The connection was lost')],
  [UNCONFIRMED, 'null', errorOf(() => confirmed(null))],
  [['unsent', 'unsent'], 'a customer who has left', unsent()],
])('a change and a payment are %j after %s', async (statuses, _, error) => {
  // A proven refusal passes through moveMoney as it is, and other errors get wrapped, which makes
  // them unconfirmed. CONFLICT alone is no proof, so it gives "refused" for a change but
  // "unconfirmed" here.
  const paid = await moveMoney(() => Promise.reject(error)).catch(statusOf);
  expect([statusOf(error), paid]).toEqual(statuses);
});
