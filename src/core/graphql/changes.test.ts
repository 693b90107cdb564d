import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { confirmed, refused, statusOf, unsent } from './changes';

const apiError = (extensions?: object) =>
  new CombinedGraphQLErrors({
    data: null,
    errors: [{ message: 'upstream request timeout', extensions } as never],
  });

const errorOf = (run: () => unknown) => {
  try {
    return run();
  } catch (error) {
    return error;
  }
};

test.each([
  ['refused', 'an error with nothing but a message', apiError()],
  ['refused', 'an error with a code', apiError({ code: 'BAD_USER_INPUT' })],
  [
    'refused',
    'an error with a reason',
    apiError({ code: 'INTERNAL_SERVER_ERROR', reason: 'PAYMENT_REFUSED' }),
  ],
  [
    'refused',
    'an error with texts for the customer',
    apiError({ code: 'INTERNAL_SERVER_ERROR', exception: { problems: { email: 'Taken' } } }),
  ],
  ['refused', 'false', errorOf(() => confirmed(false))],
  ['refused', 'a rejection by the bank', refused('No', { reason: 'PAYMENT_REFUSED' })],
  [
    'unconfirmed',
    'a technical error',
    apiError({ code: 'INTERNAL_SERVER_ERROR', exception: { stacktrace: [] } }),
  ],
  ['unconfirmed', 'a time-out of a gateway', apiError({ code: 'GATEWAY_TIMEOUT' })],
  [
    'unconfirmed',
    'HTTP 504',
    new ServerError('Gateway timeout', { response: new Response('', { status: 504 }), bodyText: '' }),
  ],
  ['unconfirmed', 'no answer', new Error('The connection was lost')],
  ['unconfirmed', 'null', errorOf(() => confirmed(null))],
  ['unsent', 'a customer who has left', unsent()],
])('a change is %s after %s', (status, _, error) => expect(statusOf(error)).toBe(status));
