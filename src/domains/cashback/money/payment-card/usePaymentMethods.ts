import { useRefreshOnFocus } from '@/components/hooks';
import { useGetCbcPaymentsMethodsQuery } from './paymentMethods.generated';

/** The customer's stored debit cards, fetched at each visit. */
export function usePaymentMethods() {
  const result = useGetCbcPaymentsMethodsQuery({
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  return { result, cards: result.data?.paymentMethods?.cards ?? [] };
}
