/*
 * Switches between two views, depending on whether useTopUpDebitCard holds an order. Without one
 * the cards are loaded and offered; with one, Payment takes the whole screen and runs the order
 * through the bank's page.
 */
import { NavigationContainer } from '@/components/navigation-container';
import { useBankPage } from '@/components/payments';
import { ResponseHandler } from '@/components/response-handler';
import { ThreeDSecure2 } from '../three-d-secure/ThreeDSecure2';
import { cardTopUp, type CardTopUpOrder } from './cardTopUp';
import { PaymentSelectionScreen } from './PaymentSelectionScreen';
import { useTopUpDebitCard } from './useTopUpDebitCard';

/** A top-up by debit card: the choice of the card, then the payment. */
export function TopUpDebitCard() {
  const { order, backToCards, missPage, results, selection } = useTopUpDebitCard();
  if (order) return <Payment order={order} backToCards={backToCards} onMissing={missPage} />;
  return (
    <NavigationContainer title="Top up" scrollable={false}>
      <ResponseHandler data={results} title="Loading your payment methods">
        <PaymentSelectionScreen {...selection} />
      </ResponseHandler>
    </NavigationContainer>
  );
}

/**
 * The order has no browser data yet. It is added in onStart, once the page has collected it.
 */
type Props = { order: CardTopUpOrder; backToCards: () => void; onMissing: (error: Error) => void };

function Payment({ order, backToCards, onMissing }: Props) {
  // One bank object serves both the page and the back button, so going back concerns the same
  // payment that the page runs.
  const bank = useBankPage(cardTopUp, order.walletId);
  return (
    <NavigationContainer title="Top up" scrollable={false} onGoBack={() => bank.goBack(backToCards)}>
      <ThreeDSecure2
        bank={bank}
        onStart={(browser) => bank.run({ ...order, browser })}
        onMissing={onMissing}
      />
    </NavigationContainer>
  );
}
