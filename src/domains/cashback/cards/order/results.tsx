/*
 * Shows the two results of a card order as separate routes. Both read the walletId from their
 * route params, so whoever opens them must pass it. Success leads straight to the wallet's cards,
 * while the error page lets useWayOut choose where Back goes.
 */
import { useRouteParams } from '@/core/navigation';
import { useNavigateOnPress } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { CardsInThePostIllustration, ErrorIllustration } from '@/design-system/illustrations';
import { useWayOut } from '../approval/useWayOut';
import { CardsRoutes } from '../routeNames';

/**
 * The values equal those under the same keys in orderPages.tsx, so keep both in step.
 */
export const TEST = {
  SUCCESS: 'order-physical-card-success-screen',
  DONE: 'order-physical-card-success-done-button',
  ERROR: 'order-physical-card-error-screen',
};

const SIZES = { 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } };

/**
 * Calls useNavigateOnPress inside the JSX. As a hook it has to run at every render, so don't put
 * the button behind a condition.
 */
export function OrderPhysicalCardSuccess() {
  const { walletId } = useRouteParams(CardsRoutes.OrderPhysicalCardSuccess);
  return (
    <MessageScreen
      testID={TEST.SUCCESS}
      picture={CardsInThePostIllustration}
      sizes={SIZES}
      title="Your card is on its way"
      text="Sit back and relax. Your new card should arrive within the next 3 working days."
    >
      <Button testID={TEST.DONE} onPress={useNavigateOnPress(CardsRoutes.WalletCards, { walletId })}>
        Done
      </Button>
    </MessageScreen>
  );
}

/**
 * Opened by physicalCardOrder after a refused order, possibly on top of an unrelated page, so
 * going to the cards is just the fallback that is handed to useWayOut.
 */
export function OrderPhysicalCardError() {
  const { walletId } = useRouteParams(CardsRoutes.OrderPhysicalCardError);
  // The customer may have opened a form or a payment while the order was running.
  const leave = useWayOut(walletId, useNavigateOnPress(CardsRoutes.WalletCards, { walletId }));
  return (
    <MessageScreen
      testID={TEST.ERROR}
      picture={ErrorIllustration}
      title="There was a problem"
      text="We could not order your card at this time. Please try again later."
    >
      <Button onPress={leave}>Back</Button>
    </MessageScreen>
  );
}
