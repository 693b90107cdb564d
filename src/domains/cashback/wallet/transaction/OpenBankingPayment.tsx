/*
 * Shows the method and the bank account of a top-up by bank transfer. Unlike `CardPayment` it has
 * no fee row. The account line is one template string because `PaymentFact` takes a single string
 * as its child.
 */
import { BankIcon } from '../../components/BankIcon';
import { PaymentFact, PaymentFacts } from './PaymentFact';
import type { BankPaymentDetails } from './topUpRecord';

export const OpenBankingPaymentTest = { Screen: 'open-banking-payment-screen' };

/** A top-up straight from a bank account. */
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
