import { useNavigation, useRouteParams } from '@/app/navigation';
import { Button } from '@/design-system/first';
import { ErrorIllustration } from '@/design-system/illustrations';
import { MessageScreen } from '../../components/MessageScreen';
import { CashbackRoutes } from '../../routeNames';

export const TEST = { SCREEN: 'transaction-error-screen' };

export function TransactionError() {
  const { walletId } = useRouteParams(CashbackRoutes.TransactionError);
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={ErrorIllustration}
      title="Something went wrong"
      text="We could not load your transaction. Please try again later."
    >
      <Button onPress={() => navigate(CashbackRoutes.WalletDetails, { walletId })}>Back</Button>
    </MessageScreen>
  );
}
