export { Callbacks, useAskScreen, useCallbackExecute } from './callbacks';
export {
  canOpenLinksAtom,
  deepLinkAtom,
  isFeatureFlagsReadyAtom,
  LINKING_PREFIXES,
  pathOf,
  tryOpenDeepLink,
} from './links';
export { BrowserRoutes, GlobalModalRoutes, TabRoutes, type TabName } from './names';
export { isLinked, keepLinkParams } from './places';
export { navigationRef, RootNavigation, type Params } from './RootNavigation';
export { openAddress } from './openAddress';
export { loadsInPage, openOtherApp } from './openOtherApp';
export { endVisit, returnHome } from './returnHome';
export { route, type Given, type RouteName } from './route';
export { fullScreenOptions, type RouteEntry } from './routeEntry';
export { NavigationHandle, useNavigation } from './useNavigation';
export { useRouteParams } from './useRouteParams';
