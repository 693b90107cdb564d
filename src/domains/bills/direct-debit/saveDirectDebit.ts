import { client } from '@/core/graphql/client';
import type { DirectDebitInput } from '@/core/graphql/schema.generated';
import { BILLING_PAYMENT_METHOD } from '../billingPaymentMethod';
import { GetDirectDebitDetailsDocument } from './directDebit.generated';
import type { SavedDirectDebit } from './DirectDebitSet';

export const toSaved = ({ holder, number, sortCode }: DirectDebitInput): SavedDirectDebit => ({
  holder,
  sortCode,
  lastDigits: number.slice(4),
});

/** Writes a new Direct Debit to the cache, so that every screen shows it without another request. */
export function saveDirectDebit(directDebit: SavedDirectDebit) {
  // The cache merges a record only if it has a type. Otherwise it drops the fields that other screens have loaded.
  const ofType = <T extends object>(__typename: string, record: T) => ({ __typename, ...record });
  client.writeQuery({
    query: GetDirectDebitDetailsDocument,
    data: {
      account: ofType('Account', {
        billingPreference: ofType('AccountBillingPreference', {
          paymentMethod: BILLING_PAYMENT_METHOD.DIRECT_DEBIT,
          directDebit: ofType('BankAccount', directDebit),
        }),
      }),
    },
  });
}
