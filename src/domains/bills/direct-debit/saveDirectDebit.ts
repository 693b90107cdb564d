import type { ApolloCache } from '@apollo/client';
import { PaymentMethod, type DirectDebitInput } from '@/core/graphql/schema.generated';
import { GetPaymentMethodDocument } from '../billing.generated';
import { BILLING_PAYMENT_METHOD } from '../billingPaymentMethod';
import { GetDirectDebitDetailsDocument } from './directDebit.generated';

/** Writes a new Direct Debit to the cache, so that every screen shows it without another request. */
export function saveDirectDebit(cache: ApolloCache, { holder, number, sortCode }: DirectDebitInput) {
  // The cache merges a record only if it has a type. Otherwise it drops the fields that other screens have loaded.
  const ofType = <T extends object>(__typename: string, record: T) => ({ __typename, ...record });
  cache.writeQuery({
    query: GetDirectDebitDetailsDocument,
    data: {
      account: ofType('Account', {
        billingPreference: ofType('AccountBillingPreference', {
          paymentMethod: BILLING_PAYMENT_METHOD.DIRECT_DEBIT,
          directDebit: ofType('BankAccount', { holder, sortCode, lastDigits: number.slice(4) }),
        }),
      }),
    },
  });
  cache.writeQuery({
    query: GetPaymentMethodDocument,
    data: {
      customerBilling: ofType('CustomerBillingQuery', {
        paymentDetails: ofType('PaymentDetails', { paymentMethod: PaymentMethod.PaymentMethodDirectDebit }),
      }),
    },
  });
}
