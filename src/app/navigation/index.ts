export { GlobalModalRoutes, NavigationTabName, TabRoutes, type TabName } from './names';
export { deepLinkAtom } from './pendingLink';
export { navigationRef, RootNavigation, type Params } from './RootNavigation';
export { fullScreenOptions, type RouteEntry, type ScreenOptions } from './routeEntry';
export { useNavigation } from './useNavigation';
