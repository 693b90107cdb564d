import type { ApolloCache } from '@apollo/client';
import { PaymentMethod, type DirectDebitInput } from '@/core/graphql/schema.generated';
import { GetPaymentMethodDocument } from '../billing.generated';
import { BILLING_PAYMENT_METHOD } from '../billingPaymentMethod';
import { GetDirectDebitDetailsDocument } from './directDebit.generated';

/** Shows a new Direct Debit on every screen, without asking the API again. */
export function saveDirectDebit(cache: ApolloCache, { holder, number, sortCode }: DirectDebitInput) {
  // Without its type a record would take the place of the one that is there, with all that other screens know of it.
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
