import { captureException } from '@/app/crash';
import { client } from '@/app/graphql/client';
import { GetCashbackPaymentMethodsDocument } from './pay.generated';

const report = (error: unknown) => captureException(error, { tags: { namespace: 'billing' } });

/** Forgets what was known of bills, balances and cards. Open screens ask again and keep what they show meanwhile. */
export function refreshBilling() {
  client
    .refetchQueries({
      updateCache(cache) {
        for (const fieldName of ['bills', 'customerBilling', 'finance']) {
          cache.evict({ id: 'ROOT_QUERY', fieldName });
        }
      },
    })
    .catch(report);
}

/** The wallet pays with the same cards. */
export function refetchPaymentMethods() {
  client.query({ query: GetCashbackPaymentMethodsDocument, fetchPolicy: 'network-only' }).catch(report);
}
