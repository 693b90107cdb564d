import { useRefreshOnFocus } from '@/components/hooks';
import { useGetCbcPaymentsMethodsQuery } from './topUpPaymentMethods.generated';

/** The customer's stored debit cards, sorted by their last digits and fetched at each visit. */
export function usePaymentMethods() {
  const result = useGetCbcPaymentsMethodsQuery({
    context: { withCastleToken: true },
    fetchPolicy: 'network-only',
  });
  useRefreshOnFocus(result);
  const cards = result.data?.paymentMethods?.cards ?? [];
  return { result, cards: [...cards].sort((one, other) => one.last4Digits.localeCompare(other.last4Digits)) };
}
