import { LoadingOverlayBranded } from '@/components/loading';
import { NavigationContainer } from '@/components/navigation-container';
import { ResponseHandler } from '@/components/response-handler';
import { ThreeDSecure2 } from '../three-d-secure/ThreeDSecure2';
import { PaymentSelectionScreen } from './PaymentSelectionScreen';
import type { CardTopUpOrder } from './performTopUp';
import { useCardTopUp } from './useCardTopUp';
import { useTopUpDebitCard } from './useTopUpDebitCard';

/** A top-up by debit card: the choice of the card, then the payment. */
export function TopUpDebitCard() {
  const { order, backToCards, results, selection } = useTopUpDebitCard();
  return (
    <NavigationContainer title="Top up" scrollable={false}>
      {order ? (
        <Payment order={order} backToCards={backToCards} />
      ) : (
        <ResponseHandler data={results} title="Loading your payment methods">
          <PaymentSelectionScreen {...selection} />
        </ResponseHandler>
      )}
    </NavigationContainer>
  );
}

const Payment = ({ order, backToCards }: { order: CardTopUpOrder; backToCards: () => void }) => (
  <ThreeDSecure2 Loader={LoadingOverlayBranded} {...useCardTopUp(order, backToCards)} />
);
