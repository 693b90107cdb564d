import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { RootNavigation, TabRoutes } from '@/core/navigation';

/** If the customer came from the payment details, every way back leads there, to the More tab. */
export function useReturnToPayments() {
  const screen = useNavigation();
  const { params } = useRoute();
  const isFromPayments = params !== undefined && 'isFromPayments' in params;
  useEffect(() => {
    if (!isFromPayments) return undefined;
    return screen.addListener('beforeRemove', ({ data: { action } }) => {
      if (action.type !== 'GO_BACK' && action.type !== 'POP') return;
      // Runs after the steps have been removed, and before the next render.
      queueMicrotask(() => RootNavigation.openTab(TabRoutes.More));
    });
  }, [isFromPayments, screen]);
}
