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
import type { BillingPreference } from './DirectDebitSet';
import { saveDirectDebit, toSaved } from './saveDirectDebit';

export const ERROR_ALERT_TITLE = 'Something went wrong, please try again later.';

/** A Direct Debit as one text. Banks often store names in capitals. */
function describe(preference: BillingPreference | null | undefined) {
  const { holder, sortCode, lastDigits } = preference?.directDebit ?? {};
  return [preference?.paymentMethod, holder?.trim().toUpperCase(), sortCode, lastDigits].join();
}

/** Sets up a Direct Debit, or changes its bank account. Its subject is the account's id. */
export const directDebitSetup = defineAction({
  async send(input: DirectDebitInput) {
    const { data } = await client.mutate({ mutation: SetupDirectDebitDocument, variables: { input } });
    confirmed(data?.setupDirectDebit);
    return toSaved(input);
  },
  async check(input) {
    const query = GetDirectDebitDetailsDocument;
    const before = client.readQuery({ query });
    const { data } = await client.query({ query, fetchPolicy: 'network-only' });
    const saved = toSaved(input);
    const wanted = describe({ paymentMethod: BILLING_PAYMENT_METHOD.DIRECT_DEBIT, directDebit: saved });
    // Without the account's first digits, an older Direct Debit may look the same. It proves nothing.
    const isNew = describe(before?.account.billingPreference) !== wanted;
    return isNew && describe(data?.account.billingPreference) === wanted ? saved : undefined;
  },
  onDone: saveDirectDebit,
  // The Direct Debit may exist all the same. Customers shouldn't also pay by card what their bank pays.
  onFailed: refreshBilling,
  onUntold(outcome) {
    if (outcome.status === 'done') void InfoAlert('Your Direct Debit was set up.');
    else if (hasErrorText(outcome.error, 'failed validation')) {
      void InfoAlert(
        "We can't use this bank account",
        'Please check the account number and sort code. The account may also be closed, or not accept Direct Debits.',
      );
    } else if (outcome.status === 'refused') void InfoAlert(ERROR_ALERT_TITLE);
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
