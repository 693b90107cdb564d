import { store } from '@/app/state/store';
import { getSession } from '@/auth/session/onLogout';
import { accountAtom } from '@/auth/state/account';

/** Looks up who has logged in, and keeps it for the rest of the app. */
async function handleAccountDetails() {
  const session = getSession();
  // The login page doesn't wait for the client, and has gone by the time the answer comes.
  const [{ client }, { WhoAmIDocument }] = await Promise.all([
    import('@/app/graphql/client'),
    import('./whoAmI.generated'),
  ]);
  const { data, error } = await client.query({ query: WhoAmIDocument });
  if (error) throw error;
  const customer = data?.whoAmI.principal.customer;
  if (customer && session === getSession()) {
    store.set(accountAtom, { accountId: customer.accountID, accountNumber: customer.accountNumber });
  }
}

export const useSetAccountDetailsLazy = () => ({ handleAccountDetails });
