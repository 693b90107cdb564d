import {
  CommonActions,
  type EventArg,
  type NavigationAction,
  type NavigationState,
} from '@react-navigation/native';
import { TabRoutes } from './names';
import { RootNavigation } from './RootNavigation';

type Screen = {
  route: { key: string; name: string; params?: object };
  navigation: { getState: () => NavigationState };
};
type Leaving = EventArg<'beforeRemove', true, { action: NavigationAction }>;

const isFromHome = ({ params }: { params?: object }) => params !== undefined && 'isFromHome' in params;

/** A screen, with the screens of its own navigator if it has one. */
type Open = {
  params?: { isUnfinished?: boolean; redirectsTo?: string };
  state?: { routes: readonly Open[] };
};
const isUnfinished = ({ params, state }: Open): boolean =>
  params?.isUnfinished === true || (state?.routes.some(isUnfinished) ?? false);

/**
 * Screen listeners of a tab. A screen that was opened from Home leads back to Home by the header's button, the
 * phone's back key, a swipe and the browser's Back. By then it has been removed from its own tab. The same holds for a
 * screen if the one beneath names it in the parameter `redirectsTo`, and would only open it again.
 */
export const returnHome = ({ route, navigation }: Screen) => ({
  beforeRemove({ data: { action } }: Leaving) {
    const isBack = action.type === 'GO_BACK' || action.type === 'POP';
    const { routes } = navigation.getState();
    const beneath: Open | undefined = routes[routes.findIndex(({ key }) => key === route.key) - 1];
    if (!isBack || !(isFromHome(route) || beneath?.params?.redirectsTo === route.name)) return;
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
