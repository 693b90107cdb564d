/*
 * Tells the customer that this month's bill is being prepared and links to a help article about
 * it.
 */
import { getMonthString } from '@/components/formatters';
import { BillText } from '../BillText';
import { useBillingHelp, WHEN_WILL_MY_BILL_BE_READY_ARTICLE_ID } from '../useBillingHelp';
import { TextButton } from './TextButton';

type Props = {
  /** Date of the previous bill, in Unix seconds. */
  previousInvoiceDate?: number | null;
};

export function BillNotReady({ previousInvoiceDate }: Props) {
  // The previous date goes to the help hook alone and may be missing. The month in the text is
  // asked for without it. Calling openArticle while drawing opens nothing, as it returns the press
  // handler.
  const { openArticle } = useBillingHelp(previousInvoiceDate);
  return (
    <>
      <BillText variant="h4" role="heading" gutterBottom>
        Looking for your next bill?
      </BillText>
      <BillText gutterBottom>
        {getMonthString()}'s bill is being prepared, we'll let you know once it's ready.
      </BillText>
      <TextButton onPress={openArticle('WhenWillMyBillBeReady', WHEN_WILL_MY_BILL_BE_READY_ARTICLE_ID)}>
        When will my bill be ready?
      </TextButton>
    </>
  );
}
