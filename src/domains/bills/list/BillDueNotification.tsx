import { PaymentMethod } from '@/app/graphql/schema.generated';
import { Alert, makeStyles } from '@/design-system/first';
import { getMonthString, getNextMonthString } from '@/components/formatters';

export const billDueNotificationTestId = 'bill-due-notification';

type Props = {
  dueBalancePence: number;
  currentPaymentMethod?: PaymentMethod | null;
  billedPaymentMethod?: PaymentMethod | null;
  /** In Unix seconds. */
  invoiceDate: number;
};

/** Tells customers who have changed how they pay since the bill came out what becomes of it. */
export function BillDueNotification({
  dueBalancePence,
  currentPaymentMethod,
  billedPaymentMethod,
  invoiceDate,
}: Props) {
  const styles = useStyles();
  if (!currentPaymentMethod || !billedPaymentMethod || currentPaymentMethod === billedPaymentMethod) {
    return null;
  }
  const month = getMonthString(invoiceDate);
  return (
    <Alert testID={billDueNotificationTestId} icon style={styles.notice}>
      {dueBalancePence < 0
        ? getCreditInformationText(billedPaymentMethod, month)
        : getDebitInformationText(billedPaymentMethod, month, getNextMonthString(invoiceDate))}
    </Alert>
  );
}

const getCreditInformationText = (billed: PaymentMethod, month: string) =>
  billed === PaymentMethod.PaymentMethodDirectDebit
    ? 'Your Direct Debit has been cancelled, we won’t take payment next month.'
    : `Your Direct Debit is all set up ready for ${month} bill.`;

const getDebitInformationText = (billed: PaymentMethod, month: string, nextMonth: string) =>
  billed === PaymentMethod.PaymentMethodDirectDebit
    ? `Your Direct Debit has been cancelled, we won’t take payment in ${nextMonth}.`
    : `${nextMonth}'s bill will be paid by Direct Debit, please pay your ${month} bill below.`;

const useStyles = makeStyles(({ spacing }) => ({ notice: { marginBottom: spacing(1) } }));
