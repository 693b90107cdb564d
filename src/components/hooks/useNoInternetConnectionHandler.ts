import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { GlobalModalRoutes, RootNavigation } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';

/** Opens the no-internet screen whenever the phone loses its connection. */
export function useNoInternetConnectionHandler() {
  const { isConnected } = useConnection();
  useFocusEffect(
    useCallback(() => {
      const isShown = RootNavigation.getCurrentRoute()?.name === GlobalModalRoutes.NoInternetConnectionScreen;
      if (isConnected !== false || isShown) return;
      // Pushed, since a return to one that is still open would close the pages in front of it, such as a payment.
      RootNavigation.push(GlobalModalRoutes.NoInternetConnectionScreen);
    }, [isConnected]),
  );
}
