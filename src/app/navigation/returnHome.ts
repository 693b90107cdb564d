import type { EventArg, NavigationAction } from '@react-navigation/native';
import { TabRoutes } from './names';
import { RootNavigation } from './RootNavigation';

type Leaving = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/**
 * Listens to the screens of a tab. One that was opened from Home leads back there by every way back: the header's
 * control, the phone's key and a swipe. It has left its tab by then.
 */
export const returnHome = ({ route }: { route: { params?: object } }) => ({
  beforeRemove({ data: { action } }: Leaving) {
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (!isBack || !route.params || !('isFromHome' in route.params)) return;
    // Once the screen is gone, and before anything is drawn.
    queueMicrotask(() => RootNavigation.openTabAtStart(TabRoutes.Home));
  },
});
