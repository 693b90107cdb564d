import {
  CommonActions,
  type EventArg,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';
import { TabRoutes } from './names';
import { RootNavigation } from './RootNavigation';

type Leaving = EventArg<'beforeRemove', true, { action: NavigationAction }>;

const isFromHome = ({ params }: { params?: object }) => params !== undefined && 'isFromHome' in params;
const isFromElsewhere = ({ params }: { params?: object }) =>
  params !== undefined && ('isFromHome' in params || 'isFromPayments' in params);

/**
 * Listens to the screens of a tab. One that was opened from Home leads back there by every way back: the header's
 * control, the phone's key and a swipe. It has left its tab by then.
 */
export const returnHome = ({ route }: { route: { params?: object } }) => ({
  beforeRemove({ data: { action } }: Leaving) {
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (!isBack || !isFromHome(route)) return;
    // Once the screen is gone, and before anything is drawn.
    queueMicrotask(() => RootNavigation.openTabAtStart(TabRoutes.Home));
  },
});

/**
 * Listens to the tab bar. Whoever leaves a tab by it has ended what they had opened there from another one: otherwise
 * the tab would open there the next time, with a way back to the other.
 */
export const endVisit = ({ navigation }: { navigation: { getState: () => NavigationState } }) => ({
  tabPress({ target }: { target?: string }) {
    const { routes, index } = navigation.getState();
    const left = routes[index]!;
    const stack = left.state as NavigationState | undefined;
    const place = stack?.routes.findIndex(isFromElsewhere) ?? -1;
    if (!stack || place < 1 || target === left.key) return;
    const rest = { ...stack, index: place - 1, routes: stack.routes.slice(0, place) };
    RootNavigation.dispatch({ ...CommonActions.reset(rest), target: stack.key });
  },
});
