import type { DefaultContext } from '@apollo/client';
import { randomKey } from '@/core/randomKey';

/**
 * For requests that move money, which are made once. An answer from the cache would be another payment's, and where the
 * network itself sends a request again, as it does when a connection breaks, the key says that it is still the same one.
 */
export const once = (context?: DefaultContext) => ({
  fetchPolicy: 'no-cache' as const,
  context: { ...context, headers: { 'idempotency-key': randomKey() } },
});
