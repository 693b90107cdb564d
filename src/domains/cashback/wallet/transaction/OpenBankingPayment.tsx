import { BankIcon } from '../../money';
import { PaymentFact, PaymentFacts } from './PaymentFact';
import type { BankPaymentDetails } from './topUpRecord';

export const OpenBankingPaymentTest = { Screen: 'open-banking-payment-screen' };

/** The payment details of a top-up by bank transfer. */
export const OpenBankingPayment = ({ paymentDetails }: { paymentDetails: BankPaymentDetails }) => (
  <PaymentFacts testID={OpenBankingPaymentTest.Screen}>
    <PaymentFact divider title="Payment method">
      Instant Bank Transfer
    </PaymentFact>
    <PaymentFact title="Bank account" picture={<BankIcon bankName={paymentDetails.bankName} />}>
      {`${paymentDetails.bankName} •••• ${paymentDetails.bankAccountLastDigits}`}
    </PaymentFact>
  </PaymentFacts>
);
