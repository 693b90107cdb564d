import { PaymentMethod } from '@/core/graphql/schema.generated';
import { useRefreshOnFocus } from '@/components/hooks';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { Box } from '@/design-system/second';
import { useGetPaymentMethodQuery } from '../billing.generated';
import { useGetDirectDebitDetailsQuery } from '../direct-debit/directDebit.generated';
import { useCurrentPaymentMethod } from '../direct-debit/newDirectDebit';
import { PaymentDetails } from '../direct-debit/PaymentDetails';
import { BillPayment } from './BillPayment';

export const TEST = { SCREEN: 'payment-details-screen' };

const loading = { title: 'Loading your payment details' };

/** The customer's Direct Debit. Customers without one can set it up, or pay now. */
export function PaymentsRootScreen() {
  const method = useGetPaymentMethodQuery();
  const current = useCurrentPaymentMethod(method.data?.customerBilling?.paymentDetails?.paymentMethod);
  const paysByDirectDebit = current === PaymentMethod.PaymentMethodDirectDebit;
  const details = useGetDirectDebitDetailsQuery({ skip: !paysByDirectDebit });
  // Direct Debits can change elsewhere. The details aren't refreshed, since they may need a one-time code.
  useRefreshOnFocus(method);
  // The cache still has the details of a cancelled Direct Debit.
  const directDebit = paysByDirectDebit ? details.data?.account.billingPreference?.directDebit : undefined;
  return (
    <NavigationContainer title="Payments">
      <ResponseHandler data={method} {...loading}>
        <ResponseHandler data={details} {...loading}>
          <Box testID={TEST.SCREEN} p="$4">
            <PaymentDetails directDebit={directDebit} />
            {!paysByDirectDebit && <BillPayment />}
          </Box>
        </ResponseHandler>
      </ResponseHandler>
    </NavigationContainer>
  );
}
