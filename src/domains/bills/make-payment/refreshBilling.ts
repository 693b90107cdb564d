import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { isLoggedInAtom } from '@/core/session/state/auth';
import { balanceChangesAtom } from '@/core/state/balanceChanges';
import { store } from '@/core/state/store';
import { GetCashbackPaymentMethodsDocument } from './pay.generated';

const report = (error: unknown) => captureException(error, { tags: { namespace: 'billing' } });

/** Removes the billing data from the cache. Open screens load it again, and show the old data meanwhile. */
export function refreshBilling() {
  // A log-out closes the bank's page, which calls this.
  if (!store.get(isLoggedInAtom)) return;
  store.set(balanceChangesAtom, (changes) => changes + 1);
  client
    .refetchQueries({
      updateCache(cache) {
        for (const fieldName of ['bills', 'customerBilling', 'finance']) {
          cache.evict({ id: 'ROOT_QUERY', fieldName });
        }
        // The account's other fields stay, since some customers need a one-time code to load them again.
        cache.modify({ fields: { account: (account) => ({ ...account, billingPreference: undefined }) } });
      },
    })
    .catch(report);
}

/** Updates the cards in the cashback wallet, which pays with the same ones. */
export function refetchPaymentMethods() {
  client.query({ query: GetCashbackPaymentMethodsDocument, fetchPolicy: 'network-only' }).catch(report);
}
