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

export type Params = Record<string, unknown>;

export const navigationRef = createNavigationContainerRef<Record<string, Params | undefined>>();

type AnyState = NavigationState | PartialState<NavigationState>;

const focusedRoute = (state: AnyState | undefined) => state?.routes[state.index ?? state.routes.length - 1];

/** The tab in front, or behind whatever covers the tabs. */
function currentTab(): string | undefined {
  const tabs = navigationRef.getRootState()?.routes.find((route) => route.name === TabRoutes.Root);
  return focusedRoute(tabs?.state)?.name;
}

/** Back to the tabs that exist, and there to a tab's screen with the tab's first screen beneath. */
const inTab = (tab: TabName, screen?: string, params?: Params) =>
  CommonActions.navigate(
    TabRoutes.Root,
    { screen: tab, ...(screen && { params: { screen, params, initial: false, pop: true } }) },
    { pop: true },
  );

const inFront = (route: string, params?: Params) => CommonActions.navigate(route, params, { pop: true });

const dispatch = (action: NavigationAction) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
};

/**
 * Every move to another screen, from inside and outside of components. It knows by itself whether a route
 * lives in a tab or in front of them, and returns to a screen that is already open.
 */
export const RootNavigation = {
  isReady: () => navigationRef.isReady(),
  // The library complains when it is asked too early.
  getCurrentRoute: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
  getRootState: () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined),

  navigate(route: string, params?: Params) {
    const tab = tabOf(route, currentTab());
    dispatch(tab ? inTab(tab, route, params) : inFront(route, params));
  },

  /** Opens a screen in its tab whose way back leads to Home. */
  navigateFromHome(route: string, params?: Params) {
    RootNavigation.navigate(route, { ...params, isFromHome: true });
  },

  /** Opens a screen of a given tab, for the few that stand in several. */
  navigateInTab(tab: TabName, route: string, params?: Params) {
    dispatch(inTab(tab, route, params));
  },

  /** Opens a route in front of the tabs as what a link's path led to. */
  navigateToPath(route: string, params: Params | undefined, path: string | undefined) {
    dispatch({ type: 'NAVIGATE', payload: { name: route, params, path, pop: true } });
  },

  /** Opens a route that stands in front of the tabs, once more if it is open already. */
  push(route: string, params?: Params) {
    dispatch(StackActions.push(route, params));
  },

  /** The tab as it was left. */
  openTab(tab: TabName) {
    dispatch(inTab(tab));
  },

  /** The tab at its first screen. */
  openTabAtStart(tab: TabName) {
    dispatch(inTab(tab, firstScreenOf(tab)));
  },

  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },

  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  dispatch,
};
