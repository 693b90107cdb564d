import { RootNavigation, TabRoutes, useNavigation } from '@/core/navigation';
import { WalletRoutes } from '../../wallet/routeNames';

/**
 * Leads from a message back to the payment or form that the customer has open in front of the tabs, if there is one.
 * Otherwise to the wallet, or where `leave` leads.
 */
export function useWayOut(
  walletId: string,
  leave = () => RootNavigation.leaveMessage(WalletRoutes.WalletDetails, { walletId }),
) {
  const { goBack } = useNavigation();
  return () => {
    const beneath = RootNavigation.getRootState()?.routes.at(-2);
    if (beneath && beneath.name !== TabRoutes.Root) goBack();
    else leave();
  };
}
