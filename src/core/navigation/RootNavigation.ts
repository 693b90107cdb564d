import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { TabRoutes, type TabName } from './names';
import { firstScreenOf, tabOf } from './places';
import type { Given, RouteName } from './route';

export type Params = Record<string, unknown>;

export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

type AnyState = NavigationState | PartialState<NavigationState>;

const focusedRoute = (state: AnyState | undefined) => state?.routes[state.index ?? state.routes.length - 1];

// The library complains when it is asked too early.
const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

const getTabs = () => getRootState()?.routes.find((route) => route.name === TabRoutes.Root)?.state;

const dispatch = (action: NavigationAction) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
};

/** Back to the tabs that exist, and to one of them as it was left. */
const showTab = (tab: TabName, inside?: object) =>
  dispatch(CommonActions.navigate(TabRoutes.Root, { screen: tab, params: inside }, { pop: true }));

/** A tab's screen, with the tab's first screen beneath. */
function showInTab(tab: TabName, screen: string, params?: Params) {
  const stack = getTabs()?.routes.find((route) => route.name === tab)?.state;
  const isCovered = getRootState()?.routes.length !== 1;
  if (isCovered || !stack?.key) {
    showTab(tab, { screen, params, initial: false, pop: true });
    return;
  }
  showTab(tab);
  // A screen there can hold its place against what is told to its own stack.
  dispatch({ ...CommonActions.navigate(screen, params, { pop: true }), target: stack.key });
}

/** Opens a route by a name that is known only now, such as a link's. Everybody else calls `navigate`, which checks. */
function open(route: string, params?: Params) {
  // The tab in front, or behind whatever covers the tabs.
  const tab = tabOf(route, focusedRoute(getTabs())?.name);
  if (tab) showInTab(tab, route, params);
  else dispatch(CommonActions.navigate(route, params, { pop: true }));
}

/**
 * Every move to another screen, from inside and outside of components. It knows by itself whether a route
 * lives in a tab or in front of them, and returns to a screen that is already open.
 */
export const RootNavigation = {
  isReady: () => navigationRef.isReady(),
  getCurrentRoute: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
  getRootState,

  open,

  navigate<Told>(route: RouteName<Told>, ...[params]: Given<Told>) {
    open(route, params as Params | undefined);
  },

  /** Opens a screen in its tab whose way back leads to Home. */
  navigateFromHome<Told>(route: RouteName<Told>, ...[params]: Given<Told>) {
    open(route, { ...params, isFromHome: true });
  },

  /** Opens a screen of a given tab, for the few that stand in several. */
  navigateInTab: showInTab,

  /** Opens a route in front of the tabs as what a link's path led to. */
  navigateToPath(route: string, params: Params | undefined, path: string | undefined) {
    dispatch({ type: 'NAVIGATE', payload: { name: route, params, path, pop: true } });
  },

  /** Opens a route that stands in front of the tabs, once more if it is open already. */
  push<Told>(route: RouteName<Told>, ...[params]: Given<Told>) {
    dispatch(StackActions.push(route, params as Params | undefined));
  },

  /** The tab as it was left. */
  openTab: (tab: TabName) => showTab(tab),

  /** The tab at its first screen. */
  openTabAtStart: (tab: TabName) => showInTab(tab, firstScreenOf(tab)),

  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },

  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  dispatch,
};
