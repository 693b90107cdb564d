/*
 * Links the phone's connection to navigation through an effect that runs again when isConnected
 * changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { GlobalModalRoutes, RootNavigation } from '@/core/navigation';
import { useConnection } from '@/core/platform/network';

/** Opens the no-internet screen whenever the phone loses its connection. */
export function useNoInternetConnectionHandler() {
  const { isConnected } = useConnection();
  useFocusEffect(
    useCallback(() => {
      // Compared with false, so that a connection that isn't known yet, such as null or undefined,
      // opens nothing.
      if (isConnected === false) RootNavigation.openOnTop(GlobalModalRoutes.NoInternetConnectionScreen);
    }, [isConnected]),
  );
}
