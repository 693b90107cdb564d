import { useGetBilledPaymentMethodQuery } from './bills.generated';

/** How the customer pays now, and how the newest bill was to be paid when it came out. */
export function useGetBilledPaymentMethod() {
  const paymentMethods = useGetBilledPaymentMethodQuery();
  const { paymentDetails, billedPaymentDetails } = paymentMethods.data?.customerBilling ?? {};
  const currentPaymentMethod = paymentDetails?.paymentMethod;
  return {
    /** The query itself, for its failure: an unknown method isn't one other than Direct Debit. */
    paymentMethods,
    currentPaymentMethod,
    billedPaymentMethod: billedPaymentDetails?.paymentMethod ?? currentPaymentMethod,
  };
}
