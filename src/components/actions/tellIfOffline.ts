import { GlobalModalRoutes, RootNavigation } from '@/core/navigation';
import { getNetworkState } from '@/core/platform/network';

/** Opens the offline screen if the phone has no connection, so that nothing can be sent. Resolves to whether it hasn't. */
export async function tellIfOffline() {
  const isOffline = (await getNetworkState()).isConnected === false;
  if (isOffline) RootNavigation.openOnTop(GlobalModalRoutes.NoInternetConnectionScreen);
  return isOffline;
}
