import { store } from '@/core/state/store';
import { getSession } from '@/core/session/onLogout';
import { accountAtom } from '@/core/session/state/account';
import type { WhoAmIQuery } from './whoAmI.generated';

/** Stores the logged-in customer's account. */
export function setAccountDetails(answer: WhoAmIQuery | undefined) {
  const customer = answer?.whoAmI.principal.customer;
  if (!customer || customer.accountID === store.get(accountAtom).accountId) return;
  store.set(accountAtom, { accountId: customer.accountID, accountNumber: customer.accountNumber });
}

/**
 * Fetches and stores the customer's account. With `isRetry` it sends a new request, even if a response is cached or
 * an earlier request is still waiting.
 */
export async function fetchAccountDetails({ isRetry = false } = {}) {
  const session = getSession();
  // The client loads here, so that the login page doesn't wait for it. By the time of the response, that page has
  // closed.
  const [{ client }, { WhoAmIDocument }] = await Promise.all([
    import('@/core/graphql/client'),
    import('./whoAmI.generated'),
  ]);
  const { data, error } = await client.query({
    query: WhoAmIDocument,
    ...(isRetry && { fetchPolicy: 'network-only', context: { queryDeduplication: false } }),
  });
  if (error) throw error;
  if (session === getSession()) setAccountDetails(data);
}
