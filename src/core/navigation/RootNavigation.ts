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

// The library logs an error if it is asked before it is ready.
const getRootState = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

const getTabs = () => getRootState()?.routes.find((route) => route.name === TabRoutes.Root)?.state;

const dispatch = (action: NavigationAction) => {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
};

/** Closes the screens in front of the tabs, and shows a tab with its open screens. */
const showTab = (tab: TabName, inside?: object) =>
  dispatch(CommonActions.navigate(TabRoutes.Root, { screen: tab, params: inside }, { pop: true }));

/** Shows a screen of a tab, with the tab's first screen beneath. */
function showInTab(tab: TabName, screen: string, params?: Params) {
  const stack = getTabs()?.routes.find((route) => route.name === tab)?.state;
  const isCovered = getRootState()?.routes.length !== 1;
  if (isCovered || !stack?.key) {
    showTab(tab, { screen, params, initial: false, pop: true });
    return;
  }
  showTab(tab);
  // Sent to the tab's own stack, so that a screen there can block it.
  dispatch({ ...CommonActions.navigate(screen, params, { pop: true }), target: stack.key });
}

/**
 * Opens a route whose name is known only at run time, such as a link's. Other callers use `navigate`, which checks
 * the parameters.
 */
function open(route: string, params?: Params) {
  // The current tab, even if other screens cover it.
  const tab = tabOf(route, focusedRoute(getTabs())?.name);
  if (tab) showInTab(tab, route, params);
  else dispatch(CommonActions.navigate(route, params, { pop: true }));
}

/**
 * All navigation, from components and other code. It knows whether a route belongs to a tab or in front of the tabs,
 * and returns to a screen that is already open.
 */
export const RootNavigation = {
  isReady: () => navigationRef.isReady(),
  getCurrentRoute: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
  getRootState,

  open,

  navigate<Told>(route: RouteName<Told>, ...[params]: Given<Told>) {
    open(route, params as Params | undefined);
  },

  /**
   * Leads from a message in front of the tabs to a screen of the tab. If that screen isn't open yet, it replaces the
   * page beneath the message, which has failed or is finished. Otherwise the way back would lead through that page.
   */
  leaveMessage<Told>(route: RouteName<Told>, ...[params]: Given<Told>) {
    const tab = focusedRoute(getTabs());
    const stack = tab?.state;
    const isOverPage = getRootState()?.routes.length === 2 && (stack?.routes.length ?? 0) > 1;
    if (!stack?.key || !isOverPage || tab!.name !== tabOf(route, tab!.name)) {
      open(route, params as Params | undefined);
      return;
    }
    showTab(tab!.name as TabName);
    dispatch({ ...StackActions.popTo(route, params as Params | undefined), target: stack.key });
  },

  /** Opens a screen in its tab. Its way back leads to Home. */
  navigateFromHome<Told>(route: RouteName<Told>, ...[params]: Given<Told>) {
    open(route, { ...params, isFromHome: true });
  },

  /** Opens a screen in the given tab, for the few routes that exist in several tabs. */
  navigateInTab: showInTab,

  /** Opens the route of a link's path in front of the tabs. */
  navigateToPath(route: string, params: Params | undefined, path: string | undefined) {
    dispatch({ type: 'NAVIGATE', payload: { name: route, params, path, pop: true } });
  },

  /** Opens a route in front of the tabs, again if it is already open. */
  push<Told>(route: RouteName<Told>, ...[params]: Given<Told>) {
    dispatch(StackActions.push(route, params as Params | undefined));
  },

  /**
   * Opens a route on top of all open screens, unless it is in front already. `navigate` would close the screens in front
   * of the same route further down, such as a payment or the form that asks for a password.
   */
  openOnTop<Told>(route: RouteName<Told>, ...[params]: Given<Told>) {
    dispatch(CommonActions.navigate(route, params as Params | undefined));
  },

  /** Shows a tab with its open screens. */
  openTab: (tab: TabName) => showTab(tab),

  /** Shows the first screen of a tab. */
  openTabAtStart: (tab: TabName) => showInTab(tab, firstScreenOf(tab)),

  goBack() {
    if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  },

  canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
  dispatch,
};
