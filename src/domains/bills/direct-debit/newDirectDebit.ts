import { confirmed } from '@/core/graphql/changes';
import { client } from '@/core/graphql/client';
import { hasErrorText } from '@/core/graphql/errorText';
import { PaymentMethod, type DirectDebitInput } from '@/core/graphql/schema.generated';
import { useAccount } from '@/core/session/state/account';
import { defineAction, useJustSaved } from '@/components/actions';
import { InfoAlert } from '@/components/dialogs';
import { refreshBilling } from '../make-payment/refreshBilling';
import { SetupDirectDebitDocument } from './directDebit.generated';
import { saveDirectDebit, toSaved } from './saveDirectDebit';

export const ERROR_ALERT_TITLE = 'Something went wrong, please try again later.';

/**
 * Sets up a Direct Debit, or changes its bank account. Its subject is the account's id. It has no `check`, since the server
 * shows only the last digits of the bank account. The same details can be sent again.
 */
export const directDebitSetup = defineAction({
  async send(input: DirectDebitInput) {
    const { data } = await client.mutate({ mutation: SetupDirectDebitDocument, variables: { input } });
    confirmed(data?.setupDirectDebit);
    return toSaved(input);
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
        "We don't know yet whether your Direct Debit was set up. If it was, a letter will confirm it. You can also send the same details again.",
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
