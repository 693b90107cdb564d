import { captureException } from '@/core/crash';
import { client } from '@/core/graphql/client';
import { GetCashbackPaymentMethodsDocument } from './pay.generated';

const report = (error: unknown) => captureException(error, { tags: { namespace: 'billing' } });

/**
 * Forgets what was known of bills, balances, cards and Direct Debits. Open screens ask again and keep what they show
 * meanwhile.
 */
export function refreshBilling() {
  client
    .refetchQueries({
      updateCache(cache) {
        for (const fieldName of ['bills', 'customerBilling', 'finance']) {
          cache.evict({ id: 'ROOT_QUERY', fieldName });
        }
        // The rest of the account's record stays: some customers need a one-time code to see it again.
        cache.modify({ fields: { account: (account) => ({ ...account, billingPreference: undefined }) } });
      },
    })
    .catch(report);
}

/** The wallet pays with the same cards. */
export function refetchPaymentMethods() {
  client.query({ query: GetCashbackPaymentMethodsDocument, fetchPolicy: 'network-only' }).catch(report);
}
