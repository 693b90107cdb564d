import { store } from '@/core/state/store';
import { getSession } from '@/core/session/onLogout';
import { accountAtom } from '@/core/session/state/account';
import type { WhoAmIQuery } from './whoAmI.generated';

/** Keeps who has logged in for the rest of the app. */
export function setAccountDetails(answer: WhoAmIQuery | undefined) {
  const customer = answer?.whoAmI.principal.customer;
  if (!customer || customer.accountID === store.get(accountAtom).accountId) return;
  store.set(accountAtom, { accountId: customer.accountID, accountNumber: customer.accountNumber });
}

/** `isRetry` sends a request of its own, whatever is known or still waited for. */
async function handleAccountDetails({ isRetry = false } = {}) {
  const session = getSession();
  // The login page doesn't wait for the client, and has gone by the time the answer comes.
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

export const useSetAccountDetailsLazy = () => ({ handleAccountDetails });
