import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { onLogout } from '@/core/session/onLogout';
import { WalletRoutes } from '../routeNames';

let isGoingBack = false;
onLogout(() => {
  isGoingBack = false;
});

/** Whether the customer has come to the dashboard by going back from a wallet. */
export const isOnWayBack = () => isGoingBack;

/** For the wallet's screen, which the browser's Back and an iPhone's swipe close. */
export function useNoteWayBack() {
  const { addListener, getState } = useNavigation();
  const { key, params } = useRoute();
  // From such a wallet, the way back leads past the dashboard.
  const isFromHome = params !== undefined && 'isFromHome' in params;
  useEffect(
    () =>
      addListener('beforeRemove', ({ data: { action } }) => {
        const { routes = [] } = getState() ?? {};
        const beneath = routes[routes.findIndex((route) => route.key === key) - 1];
        const isBack = action.type === 'GO_BACK' || action.type === 'POP';
        isGoingBack = isBack && !isFromHome && beneath?.name === WalletRoutes.Dashboard;
      }),
    [addListener, getState, key, isFromHome],
  );
}

/** For the dashboard: the way back ends when the customer leaves it. */
export function useEndWayBack(isSeen: boolean) {
  useEffect(() => {
    if (!isSeen) return undefined;
    return () => {
      isGoingBack = false;
    };
  }, [isSeen]);
}
