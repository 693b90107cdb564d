/*
 * Tells the customer that a transaction could not be loaded. The Back button and Android's back
 * key share one function, so both lead to the details of the wallet named in the route's
 * parameters.
 */
import { RootNavigation, useRouteParams } from '@/core/navigation';
import { useAndroidBackButton } from '@/components/hooks';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { ErrorIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../routeNames';

export const TEST = { SCREEN: 'transaction-error-screen' };

export function TransactionError() {
  const { walletId } = useRouteParams(WalletRoutes.TransactionError);
  // Leads to the wallet, since the screen beneath may be a transaction that never loads.
  const leave = () => RootNavigation.leaveMessage(WalletRoutes.WalletDetails, { walletId });
  useAndroidBackButton(() => {
    leave();
    // By the convention of React Native's back handler, true marks the press as dealt with, so the
    // default step back doesn't run as well.
    return true;
  });
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={ErrorIllustration}
      title="Something went wrong"
      text="We could not load your transaction. Please try again later."
    >
      <Button onPress={leave}>Back</Button>
    </MessageScreen>
  );
}
