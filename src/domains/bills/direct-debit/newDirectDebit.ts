import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { hasErrorText } from '@/core/graphql/errorText';
import { PaymentMethod, type DirectDebitInput } from '@/core/graphql/schema.generated';
import { useAccount } from '@/core/session/state/account';
import { defineAction, useJustSaved } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { BILLING_PAYMENT_METHOD } from '../billingPaymentMethod';
import { refreshBilling } from '../make-payment/refreshBilling';
import { GetDirectDebitDetailsDocument, SetupDirectDebitDocument } from './directDebit.generated';
import { saveDirectDebit, toSaved } from './saveDirectDebit';

export const ERROR_ALERT_TITLE = 'Something went wrong, please try again later.';

/** Sets up a Direct Debit, or changes its bank account. Its subject is the account's id. */
export const directDebitSetup = defineAction({
  async send(input: DirectDebitInput) {
    const { data } = await client.mutate({ mutation: SetupDirectDebitDocument, variables: { input } });
    confirmed(data?.setupDirectDebit);
    return toSaved(input);
  },
  async check(input) {
    const { data } = await client.query({
      query: GetDirectDebitDetailsDocument,
      fetchPolicy: 'network-only',
    });
    const { paymentMethod, directDebit } = data?.account.billingPreference ?? {};
    const saved = toSaved(input);
    const isThere =
      paymentMethod === BILLING_PAYMENT_METHOD.DIRECT_DEBIT &&
      directDebit?.sortCode === saved.sortCode &&
      directDebit.lastDigits === saved.lastDigits;
    return isThere ? saved : undefined;
  },
  onDone: saveDirectDebit,
  onFailed(error, _, status) {
    // The Direct Debit may exist all the same. Customers shouldn't also pay by card what their bank pays.
    refreshBilling();
    if (hasErrorText(error, 'failed validation')) {
      void InfoAlert(
        "We can't use this bank account",
        'Please check the account number and sort code. The account may also be closed, or not accept Direct Debits.',
      );
    } else if (status === 'refused') void InfoAlert(ERROR_ALERT_TITLE);
    else {
      void InfoAlert(
        'Direct Debit not confirmed',
        "We don't know yet whether your Direct Debit was set up. Your payments will show it if it was. Please check there before you try again.",
      );
    }
  },
});

/**
 * The payment method that the server has given, or a Direct Debit that was just set up and that the server doesn't know
 * of yet. It can be some seconds behind.
 */
export function useCurrentPaymentMethod(given: PaymentMethod | null | undefined) {
  const isListed = given === PaymentMethod.PaymentMethodDirectDebit;
  const isBehind = useJustSaved(directDebitSetup, useAccount().accountId, () => isListed) !== undefined;
  return isBehind ? PaymentMethod.PaymentMethodDirectDebit : given;
}
