/*
 * Tells the customer that the wallet wasn't found and offers a way on.
 */
import { useNavigation } from '@/core/navigation';
import { MessageScreen } from '@/components/message-screen';
import { Button } from '@/design-system/first';
import { NotFoundIllustration } from '@/design-system/illustrations';
import { WalletRoutes } from '../routeNames';

export const TEST = { SCREEN: 'wallet-missing' };

/** Shown when an old link leads to a wallet that no longer exists. */
export function WalletMissing() {
  // Leads to the dashboard and not to another wallet, because the dashboard works out from the
  // current list where this customer belongs: a wallet, the sign-up or the overview.
  const { navigate } = useNavigation();
  return (
    <MessageScreen
      testID={TEST.SCREEN}
      picture={NotFoundIllustration}
      title="We can't find this wallet"
      text="It may have been closed since. Your Cashback Card page shows all that you have."
    >
      <Button onPress={() => navigate(WalletRoutes.Dashboard)}>Go to your Cashback Card</Button>
    </MessageScreen>
  );
}
