import { findFocusedRoute } from '@react-navigation/native';
import {
  GlobalModalRoutes,
  navigationRef,
  RootNavigation,
  TabRoutes,
  type Params,
  type TabName,
} from '@/app/navigation';
import { stateOf } from './table';

/** Opens what a path leads to, in the way that every other move in the app goes. */
export function openPath(path: string) {
  const state = stateOf(path);
  const target = state && findFocusedRoute(state);
  if (!target) throw new Error('The path leads nowhere');

  // The loading screen only stood in for this page, and nobody should come back to it.
  if (RootNavigation.getCurrentRoute()?.name === GlobalModalRoutes.Loading) {
    navigationRef.resetRoot(state);
    return;
  }
  const front = state.routes.at(-1)!;
  const tab = front.name === TabRoutes.Root ? front.state?.routes.at(-1)?.name : undefined;
  const params = target.params as Params | undefined;
  if (tab) RootNavigation.navigateInTab(tab as TabName, target.name, params);
  else RootNavigation.navigateToPath(target.name, params, target.path);
}
