import { RootNavigation, TabRoutes, useNavigation } from '@/core/navigation';
import { WalletRoutes } from '../../wallet/routeNames';

/** Back to the payment that is being made in this app, if one lies beneath. Otherwise to the wallet. */
export function useWayOut(walletId: string) {
  const { goBack, navigate } = useNavigation();
  return () => {
    const beneath = RootNavigation.getRootState()?.routes.at(-2);
    if (beneath && beneath.name !== TabRoutes.Root) goBack();
    else navigate(WalletRoutes.WalletDetails, { walletId });
  };
}
