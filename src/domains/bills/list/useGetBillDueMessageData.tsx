/*
 * Chooses the message and buttons for a balance, with the first matching case winning: nothing
 * due, Direct Debit, credit, unpaid, partly paid. The actions are built on each call, and each
 * case returns only those it offers. Amounts are in pence, and a negative balance is money owed to
 * the customer.
 */
import type { ReactNode } from 'react';
import { PaymentMethod } from '@/core/graphql/schema.generated';
import { useNavigation } from '@/core/navigation';
import { buildSettings } from '@/core/buildSettings';
import { formatPenceToPounds } from '@/components/formatters';
import { SupportRoutes } from '@/domains/support/routeNames';
import { useTrackBillPaymentStarted } from '../analytics';
import { CustomerBillingV1 } from '../CustomerBillingV1';
import { BillsRoutes } from '../routeNames';
import { BillText } from '../BillText';
import { useBillingHelp } from '../useBillingHelp';

type Action = { text: string; onPress: () => void };

type Content = {
  /**
   * A node and not a string, because the partly paid case sets its amount in highlighted text.
   */
  title: ReactNode;
  info?: Action;
  call?: Action;
  pay?: Action;
  footer?: string;
};

export type DueMessageProps = {
  dueBalancePence: number;
  /** The paid part of the bill. Undefined if nothing has been paid, or all of it. */
  partialPaymentAmount?: number;
  /**
   * Null or undefined counts as not Direct Debit, so the customer is asked to pay.
   */
  billedPaymentMethod?: PaymentMethod | null;
  /** In Unix seconds. */
  latestInvoiceDate: number;
};

const { LinkType } = CustomerBillingV1;

/** The message about a balance, and its buttons. */
export function useGetBillDueMessageData({
  dueBalancePence,
  partialPaymentAmount,
  billedPaymentMethod,
  latestInvoiceDate,
}: DueMessageProps): Content {
  const { navigate } = useNavigation();
  const trackPaymentStarted = useTrackBillPaymentStarted();
  const { openFAQs } = useBillingHelp(latestInvoiceDate);

  // `openFAQs` is called here and returns the handler for the press.
  const info = { text: 'More information about your bill', onPress: openFAQs(LinkType.UnderstandYourBill) };
  const call = {
    text: `Call ${buildSettings.customerServicesPhone}`,
    onPress: () => navigate(SupportRoutes.CallUs),
  };
  const pay = {
    text: 'Pay your bill',
    onPress: () => {
      // The event carries the same amount as the form's `amountInPence`.
      trackPaymentStarted({ due_balance: dueBalancePence });
      navigate(BillsRoutes.PaymentForm, { amountInPence: dueBalancePence, navigateToHomeOnSuccess: true });
    },
  };

  // Has to come first: the tests below only ask whether the balance is under zero, so 0 would read
  // as a bill to pay.
  if (dueBalancePence === 0) return { title: 'There is nothing to pay on this bill.', info };
  if (billedPaymentMethod === PaymentMethod.PaymentMethodDirectDebit) {
    const title =
      dueBalancePence < 0
        ? 'The total amount will be credited to your account by Direct Debit on or after your due date.'
        : 'Your Direct Debit is all set up ready for this bill.';
    return { title, info };
  }
  // Without a Direct Debit there is no automatic way to pay out a credit, so -500 offers the call
  // alone.
  if (dueBalancePence < 0) return { title: 'Use the number below to tell us how to pay you.', call };
  if (partialPaymentAmount === undefined) {
    return {
      title: 'It only takes a moment to pay and your balance will then update within an hour.',
      info,
      pay,
    };
  }
  // With 3000 pence paid and 2000 still due, the text names the 3000 while `pay` carries the 2000.
  return {
    title: (
      <>
        You've already paid{' '}
        <BillText variant="bodyHighlight">{formatPenceToPounds(partialPaymentAmount)}</BillText>. Please pay
        the remaining balance by the due date to avoid any late payment fees being charged.
      </>
    ),
    info: { text: 'Get payment help and advice', onPress: openFAQs(LinkType.NeedHelpPaying) },
    pay,
    footer: '(Your account balance will update within an hour)',
  };
}
