import { useCurrentPaymentMethod } from '../direct-debit/newDirectDebit';
import { useGetBilledPaymentMethodQuery } from './bills.generated';

/** The customer's current payment method, and the one with which the newest bill came out. */
export function useGetBilledPaymentMethod(options?: { fetchPolicy: 'cache-and-network' }) {
  const paymentMethods = useGetBilledPaymentMethodQuery(options);
  const { paymentDetails, billedPaymentDetails } = paymentMethods.data?.customerBilling ?? {};
  const currentPaymentMethod = useCurrentPaymentMethod(paymentDetails?.paymentMethod);
  return {
    paymentMethods,
    currentPaymentMethod,
    billedPaymentMethod: billedPaymentDetails?.paymentMethod ?? paymentDetails?.paymentMethod,
  };
}
