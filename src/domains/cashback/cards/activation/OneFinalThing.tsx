/*
 * Ends the activation flow with a last instruction. Done leads to the wallet dashboard. If another
 * card is waiting, a second button starts the activation again with empty params, so no card is
 * preset and the customer chooses one.
 */
import { useNavigation, useRouteParams } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button, Typography } from '@/design-system/first';
import { ChipAndPinIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../../wallet/routeNames';
import { CardsRoutes } from '../routeNames';

/**
 * The second card's button is in the tree only when secondaryToActivate is true, so a test of its
 * absence needs a query that may return null.
 */
export const TEST = {
  SCREEN: 'cashback-card-activation-one-final-thing-screen',
  SUBMIT_BUTTON: 'cashback-card-activation-one-final-thing-submit-button',
  ACTIVATE_SECOND_CARD_BUTTON: 'cashback-card-activation-one-final-thing-second-card-button',
};

const SIZES = { 0: { width: 163, height: 100 }, 641: { width: 244, height: 150 } };

/** Tells the customer to pay once with chip and PIN, which enables contactless payments. */
export function OneFinalThing() {
  // Worked out when the last activation finished and carried here through the routes, not read
  // afresh. It is false once the card just activated was the only candidate.
  const { secondaryToActivate } = useRouteParams(CardsRoutes.OneFinalThing);
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={ChipAndPinIllustration}
      sizes={SIZES}
      title="One final thing..."
      text={
        <>
          <Typography textAlign="center">
            To use your new card's contactless payments, you'll need to first complete a Chip & PIN
            transaction.
          </Typography>
          <Typography textAlign="center">After that, tap away!</Typography>
        </>
      }
    >
      <Button testID={TEST.SUBMIT_BUTTON} onPress={() => navigate(WalletRoutes.Dashboard)}>
        Done
      </Button>
      {secondaryToActivate && (
        <Button
          mode="outlined"
          testID={TEST.ACTIVATE_SECOND_CARD_BUTTON}
          onPress={() => navigate(CardsRoutes.Activation, {})}
        >
          Activate second card
        </Button>
      )}
    </MessageScreen>
  );
}
