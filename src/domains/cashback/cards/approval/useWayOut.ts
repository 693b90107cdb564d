import { RootNavigation, TabRoutes, useNavigation } from '@/core/navigation';
import { WalletRoutes } from '../../wallet/routeNames';

/** Leads back to the payment that the customer is making in this app, if there is one. Otherwise to the wallet. */
export function useWayOut(walletId: string) {
  const { goBack } = useNavigation();
  return () => {
    const beneath = RootNavigation.getRootState()?.routes.at(-2);
    if (beneath && beneath.name !== TabRoutes.Root) goBack();
    else RootNavigation.leaveMessage(WalletRoutes.WalletDetails, { walletId });
  };
}
