import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { RootNavigation, TabRoutes } from '@/core/navigation';

/** Whoever came from the payments, which live in another tab, goes back there by every way back. */
export function useReturnToPayments() {
  const screen = useNavigation();
  const { params } = useRoute();
  const isFromPayments = params !== undefined && 'isFromPayments' in params;
  useEffect(() => {
    if (!isFromPayments) return undefined;
    return screen.addListener('beforeRemove', ({ data: { action } }) => {
      if (action.type !== 'GO_BACK' && action.type !== 'POP') return;
      // Once the steps are gone, and before anything is drawn.
      queueMicrotask(() => RootNavigation.openTab(TabRoutes.More));
    });
  }, [isFromPayments, screen]);
}
