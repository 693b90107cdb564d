import { useEffect } from 'react';
import { useRouteParams } from '@/app/navigation';
import { vibrate } from '@/app/platform/haptics';
import { useNavigateOnPress } from '@/components/hooks';
import { Button } from '@/design-system/first';
import { SuccessIllustration } from '@/design-system/illustrations';
import { MessageScreen } from '../../components/MessageScreen';
import { CashbackRoutes } from '../../routeNames';

export const AcceptedScreenTest = {
  screen: 'TRANSACTION_CHALLENGE_APPROVE_SUCCESS',
  button: 'TRANSACTION_CHALLENGE_APPROVE_BUTTON',
};

export function Accepted() {
  const { challenge, walletId } = useRouteParams(CashbackRoutes.AuthorisePaymentAccepted);
  const finish = useNavigateOnPress(CashbackRoutes.WalletDetails, { walletId });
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
