/*
 * Stacks the parts about this month's bill: a notice about a changed payment method, a heading,
 * the balance and a message with the next step. The heading and the balance come from props and
 * are drawn at once, while the message waits for the payment methods behind placeholders. One
 * invoice date feeds the heading, the notice and the message.
 */
import { View } from 'react-native';
import { ResponseHandler } from '@/components/response-handler';
import { makeStyles } from '@/design-system/first';
import { getMonthString } from '@/components/formatters';
import { BillText } from '../BillText';
import { BillDue } from './BillDue';
import { BillDueMessage } from './BillDueMessage';
import { BillDueNotification } from './BillDueNotification';
import { getPartialPaymentAmount, type AccountBill } from './billRules';
import { Placeholders } from './Placeholders';
import type { useGetBilledPaymentMethod } from './useGetBilledPaymentMethod';

export const BillDueHeaderCardTestId = 'bill-due-card';

type Props = {
  dueBalancePence: number;
  currentMonthBill: AccountBill;
  /**
   * Used only by the balance, to find the reasons for a change.
   */
  previousMonthBill?: AccountBill;
  methods: ReturnType<typeof useGetBilledPaymentMethod>;
};

/** The due balance of this month's bill, with a message and buttons for the customer's next step. */
export function BillDueHeaderCard({ dueBalancePence, currentMonthBill, previousMonthBill, methods }: Props) {
  const styles = useStyles();
  const { paymentMethods, currentPaymentMethod, billedPaymentMethod } = methods;
  // The bill must have an invoice date, in Unix seconds, because the card can't name its month
  // otherwise.
  const invoiceDate = currentMonthBill.invoiceDate!.seconds!;
  const month = getMonthString(invoiceDate);
  // With 4000 pence due on a bill of £100.00, the heading says "due" and the message gets 6000 as
  // the part already paid. With 0 or -500 pence, the heading says "ready" and there is no partial
  // amount.
  return (
    <View testID={BillDueHeaderCardTestId} style={styles.card}>
      <BillDueNotification
        dueBalancePence={dueBalancePence}
        currentPaymentMethod={currentPaymentMethod}
        billedPaymentMethod={billedPaymentMethod}
        invoiceDate={invoiceDate}
      />
      <BillText variant="h4" role="heading" testID={`${BillDueHeaderCardTestId}-${month}`}>
        Your {month} bill is {dueBalancePence > 0 ? 'due' : 'ready'}
      </BillText>
      <BillDue
        dueBalancePence={dueBalancePence}
        currentMonthBill={currentMonthBill}
        previousMonthBill={previousMonthBill}
      />
      <ResponseHandler data={paymentMethods} loadingComponent={Loading}>
        <BillDueMessage
          dueBalancePence={dueBalancePence}
          partialPaymentAmount={getPartialPaymentAmount(dueBalancePence, currentMonthBill)}
          billedPaymentMethod={billedPaymentMethod}
          latestInvoiceDate={invoiceDate}
        />
      </ResponseHandler>
    </View>
  );
}

/**
 * Holds the place of the message alone, so the content below the card moves less when the payment
 * methods arrive.
 */
const Loading = () => (
  <Placeholders
    blocks={[
      { width: '100%', height: 48 },
      { width: '70%', height: 24 },
      { width: '100%', height: 48 },
    ]}
  />
);

const useStyles = makeStyles(({ spacing }) => ({ card: { gap: spacing(1.5) } }));
