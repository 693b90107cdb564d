/*
 * Confirms an approved payment and sends the customer back to the merchant. It loads nothing
 * itself: the challenge and the wallet come with the route, and the way out is worked out from the
 * wallet.
 */
import { useEffect } from 'react';
import { useRouteParams } from '@/core/navigation';
import { vibrate } from '@/core/platform/haptics';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { SuccessIllustration } from '@/design-system/illustrations';
import { CardsRoutes } from '../routeNames';
import { useWayOut } from './useWayOut';

export const AcceptedScreenTest = {
  screen: 'TRANSACTION_CHALLENGE_APPROVE_SUCCESS',
  button: 'TRANSACTION_CHALLENGE_APPROVE_BUTTON',
};

export function Accepted() {
  const { challenge, walletId } = useRouteParams(CardsRoutes.AuthorisePaymentAccepted);
  const finish = useWayOut(walletId);
  // The empty list makes the phone vibrate when the screen mounts and not again on later renders.
  useEffect(vibrate, []);
  return (
    <MessageScreen
      testID={AcceptedScreenTest.screen}
      picture={SuccessIllustration}
      title="Payment approved"
      text={`You can now return to ${challenge.merchantName} to continue your payment.`}
    >
      <Button testID={AcceptedScreenTest.button} onPress={finish}>
        Finish
      </Button>
    </MessageScreen>
  );
}
