/*
 * Lists the facts of a top-up that was paid by card, with a gold notice below them if there was a
 * fee. The pence value passes through two checks from `topUpRecord`: one decides between the
 * amount and the 'Calculating' text in the fee row, the other decides whether the notice appears.
 * `TopUpDetails` renders this once it has found that the payment details are those of a card.
 */
import { CardSchemeIcon } from '@/components/card-scheme';
import { formatPenceToPounds } from '@/components/formatters';
import { Alert } from '@/design-system/second';
import { PaymentFact, PaymentFacts } from './PaymentFact';
import {
  formatLabel,
  hasTopupFee,
  isTopupFeeCalculated,
  TopupLabels,
  type CardPaymentDetails,
  type TopUp,
} from './topUpRecord';

export const CardPaymentTest = {
  Screen: 'card-payment-screen',
  AutoTopupLink: 'card-payment-auto-topup-link',
  Fee: 'card-payment-fee',
};

/**
 * `paymentDetails` is not picked from `TopUp`, since here it must already be narrowed to a card.
 */
type Props = Pick<TopUp, 'feeInPence' | 'type'> & { paymentDetails: CardPaymentDetails };

/** A top-up from a debit card. */
export function CardPayment({ feeInPence, type, paymentDetails }: Props) {
  const { cardType, cardScheme, cardLastFourDigits } = paymentDetails;
  // `PaymentFact` takes a string as its child, so a type without a label falls back to an empty
  // one.
  return (
    <>
      <PaymentFacts testID={CardPaymentTest.Screen}>
        <PaymentFact divider title="Payment method">
          {formatLabel(cardType)}
        </PaymentFact>
        <PaymentFact
          divider
          title="Card"
          picture={<CardSchemeIcon scheme={cardScheme} width={40} height={28} />}
        >
          {`${formatLabel(cardScheme)} •••• ${cardLastFourDigits}`}
        </PaymentFact>
        <PaymentFact divider title="Type" testID={CardPaymentTest.AutoTopupLink}>
          {TopupLabels[type] ?? ''}
        </PaymentFact>
        <PaymentFact title="Top-up fee">
          {isTopupFeeCalculated(feeInPence) ? formatPenceToPounds(feeInPence) : 'Calculating top-up fee'}
        </PaymentFact>
      </PaymentFacts>
      {hasTopupFee(feeInPence) && (
        <Alert
          mt="$4"
          colorScheme="gold"
          testID={CardPaymentTest.Fee}
          text={`${formatPenceToPounds(feeInPence)} fee applied. You get 5 free debit card top-ups monthly. Use Instant Bank Transfer to avoid fees.`}
        />
      )}
    </>
  );
}
