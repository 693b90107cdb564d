/*
 * Confirms the activation and lets the customer get the PIN now or later. Get PIN opens ViewPin
 * with the wallet, the card and flags that tell where the request came from. The later button
 * skips that step and goes straight to OneFinalThing.
 */
import { useNavigation, useRouteParams } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button, Typography } from '@/design-system/first';
import { SuccessIllustration } from '@/design-system/illustrations';
import { CardsRoutes } from '../routeNames';

export const TEST = { LATER: 'cashback-card-activation-view-pin-later-button' };

const SIZES = { 0: { width: 100, height: 100 }, 641: { width: 150, height: 150 } };

export function ActivationSuccess() {
  // useCardActivation passes these when an activation is done. This screen doesn't use
  // secondaryToActivate itself, but both buttons must hand it on, because OneFinalThing needs it
  // to decide whether to offer the second card.
  const { walletId, cardId, secondaryToActivate } = useRouteParams(CardsRoutes.ActivationSuccess);
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      picture={SuccessIllustration}
      sizes={SIZES}
      title="Your card is activated"
      text={
        <>
          <Typography textAlign="center">Your new card has a new PIN!</Typography>
          <Typography textAlign="center">
            You can get it now or access it later, securely, in the app.
          </Typography>
        </>
      }
    >
      <Button
        onPress={() =>
          navigate(CardsRoutes.ViewPin, {
            walletId,
            cardId,
            isAsked: true,
            secondaryToActivate,
            comingFromActivation: true,
          })
        }
      >
        Get PIN
      </Button>
      <Button
        mode="text"
        size="small"
        testID={TEST.LATER}
        onPress={() => navigate(CardsRoutes.OneFinalThing, { secondaryToActivate })}
      >
        Get PIN later
      </Button>
    </MessageScreen>
  );
}
