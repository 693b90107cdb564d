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

/** A screen, with the screens of its own navigator if it has one. */
type Open = { params?: { isUnfinished?: boolean }; state?: { routes: readonly Open[] } };
const isUnfinished = ({ params, state }: Open): boolean =>
  params?.isUnfinished === true || (state?.routes.some(isUnfinished) ?? false);

/**
 * Screen listeners of a tab. A screen that was opened from Home leads back to Home by the header's button, the
 * phone's back key and a swipe. By then it has been removed from its own tab.
 */
export const returnHome = ({ route }: { route: { params?: object } }) => ({
  beforeRemove({ data: { action } }: Leaving) {
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    if (!isBack || !isFromHome(route)) return;
    // Runs after the screen has been removed, and before the next render.
    queueMicrotask(() => RootNavigation.openTabAtStart(TabRoutes.Home));
  },
});

/**
 * Listeners of the tab bar. When the customer leaves a tab, they close the screens there that were opened from
 * Home. Otherwise the tab would show them at the next visit, with a way back to Home. They stay if one of them has the
 * parameter `isUnfinished`, for a form that the customer has begun.
 */
export const endVisit = ({ navigation }: { navigation: { getState: () => NavigationState } }) => ({
  tabPress({ target }: { target?: string }) {
    const { routes, index } = navigation.getState();
    const left = routes[index]!;
    const stack = left.state as NavigationState | undefined;
    const place = stack?.routes.findIndex(isFromHome) ?? -1;
    if (!stack || place < 1 || target === left.key || stack.routes.slice(place).some(isUnfinished)) return;
    const rest = { ...stack, index: place - 1, routes: stack.routes.slice(0, place) };
    RootNavigation.dispatch({ ...CommonActions.reset(rest), target: stack.key });
  },
});
