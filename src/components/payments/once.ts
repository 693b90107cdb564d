import type { DefaultContext } from '@apollo/client';
import { randomKey } from '@/core/randomKey';

/**
 * Options for a mutation that moves money, so that it is made only once. An answer from the cache could belong to
 * another payment. The idempotency key tells the server that a request is still the same one when the network sends
 * it again, as it does after a broken connection. An action's retries have the same key too.
 */
export const once = (context?: DefaultContext, key = randomKey()) => ({
  fetchPolicy: 'no-cache' as const,
  context: { ...context, headers: { 'idempotency-key': key } },
});
