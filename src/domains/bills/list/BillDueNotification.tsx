/*
 * Compares the payment method of the bill with the current one and shows a notice if just one of
 * them is a Direct Debit. The billed method then gives the direction: if it was a Direct Debit,
 * that has been cancelled since, otherwise one has been set up. The sign of the balance selects
 * the wording.
 */
import { PaymentMethod } from '@/core/graphql/schema.generated';
import { Alert, makeStyles } from '@/design-system/first';
import { getMonthString, getNextMonthString } from '@/components/formatters';

export const TEST = { NOTICE: 'bill-due-notification' };

type Props = {
  dueBalancePence: number;
  currentPaymentMethod?: PaymentMethod | null;
  billedPaymentMethod?: PaymentMethod | null;
  /** In Unix seconds. */
  invoiceDate: number;
};

/** For customers who have set up or cancelled a Direct Debit since the bill: how the next bill will be paid. */
export function BillDueNotification({
  dueBalancePence,
  currentPaymentMethod,
  billedPaymentMethod,
  invoiceDate,
}: Props) {
  const styles = useStyles();
  // If either method is unknown, no change can be told, so there is no notice.
  if (!currentPaymentMethod || !billedPaymentMethod) return null;
  // All other methods count as one.
  if (isDirectDebit(currentPaymentMethod) === isDirectDebit(billedPaymentMethod)) return null;
  const month = getMonthString(invoiceDate);
  return (
    <Alert testID={TEST.NOTICE} icon style={styles.notice}>
      {dueBalancePence < 0
        ? getCreditInformationText(billedPaymentMethod, month)
        : getDebitInformationText(
            billedPaymentMethod,
            getNextMonthString(invoiceDate),
            dueBalancePence > 0 && month,
          )}
    </Alert>
  );
}

const isDirectDebit = (method: PaymentMethod) => method === PaymentMethod.PaymentMethodDirectDebit;

/**
 * Used only for a balance below zero, so neither text asks for a payment.
 */
const getCreditInformationText = (billed: PaymentMethod, month: string) =>
  isDirectDebit(billed)
    ? 'Your Direct Debit has been cancelled, we won’t take payment next month.'
    : `Your Direct Debit is all set up ready for ${month} bill.`;

/**
 * A December bill with 5000 pence due, after a Direct Debit was set up, gives "January's bill will
 * be paid by Direct Debit, please pay your December bill below." At a balance of zero unpaidMonth
 * is false, and the request to pay is left out.
 */
const getDebitInformationText = (billed: PaymentMethod, nextMonth: string, unpaidMonth: string | false) =>
  isDirectDebit(billed)
    ? `Your Direct Debit has been cancelled, we won’t take payment in ${nextMonth}.`
    : `${nextMonth}'s bill will be paid by Direct Debit${unpaidMonth ? `, please pay your ${unpaidMonth} bill below` : ''}.`;

const useStyles = makeStyles(({ spacing }) => ({ notice: { marginBottom: spacing(1) } }));
