/*
 * Tells the customer that the payment was declined, and offers a way out as well as a notice for
 * someone who didn't make the purchase. The screen loads nothing itself: the merchant's name and
 * the wallet come with the route, and the wallet's id serves both the notice and the Finish
 * button.
 */
import { useRouteParams } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button, Typography } from '@/design-system/first';
import { DeclinedPaymentIllustration } from '@/design-system/illustrations';
import { CardsRoutes } from '../routeNames';
import { FraudNotice } from './FraudNotice';
import { useWayOut } from './useWayOut';

export const DeclinedScreenTest = {
  screen: 'TRANSACTION_CHALLENGE_DECLINE_SUCCESS',
  button: 'TRANSACTION_CHALLENGE_DECLINE_BUTTON',
  suspectFraudButton: 'TRANSACTION_CHALLENGE_DECLINE_SUSPECT_FRAUD',
};

const SIZES = { 0: { width: 112, height: 100 }, 641: { width: 173, height: 155 } };

export function Declined() {
  // Whoever navigates here passes only the merchant's name and the amount as the challenge, so the
  // token doesn't stay in the navigation state.
  const { challenge, walletId } = useRouteParams(CardsRoutes.AuthorisePaymentDeclined);
  const finish = useWayOut(walletId);
  return (
    <MessageScreen
      testID={DeclinedScreenTest.screen}
      picture={DeclinedPaymentIllustration}
      sizes={SIZES}
      title="Payment declined"
      text={
        <>
          <Typography textAlign="center" gutterBottom>
            If you're making this purchase, go back to the {challenge.merchantName} to try again.
          </Typography>
          <FraudNotice walletId={walletId} testID={DeclinedScreenTest.suspectFraudButton} />
        </>
      }
    >
      <Button testID={DeclinedScreenTest.button} onPress={finish}>
        Finish
      </Button>
    </MessageScreen>
  );
}
