import {
  StackActions,
  useNavigation as useScreenNavigation,
  type NavigationProp,
} from '@react-navigation/native';
import { createContext, useContext, useMemo } from 'react';
import { navigationRef, RootNavigation, type Params } from './RootNavigation';
import type { Given, RouteName } from './route';

type AnyNavigation = NavigationProp<Record<string, Params | undefined>>;

/** The handle of the root in which a screen stands. `RootNavigation` moves the app's own, whichever is in front. */
export const NavigationHandle = createContext(navigationRef);

/** The moves that start from the calling screen. To any other screen they go as `RootNavigation` does. */
export function useNavigation() {
  const screen = useScreenNavigation<AnyNavigation>();
  const isInApp = useContext(NavigationHandle) === navigationRef;
  return useMemo(
    () => ({
      navigate: isInApp
        ? RootNavigation.navigate
        : <Told>(route: RouteName<Told>, ...[params]: Given<Told>) =>
            screen.navigate(route, params as Params | undefined),
      navigateFromHome: RootNavigation.navigateFromHome,
      openTab: RootNavigation.openTab,
      openTabAtStart: RootNavigation.openTabAtStart,
      /** Puts another route in the calling screen's place. */
      replace: <Told>(route: RouteName<Told>, ...[params]: Given<Told>) =>
        screen.dispatch(StackActions.replace(route, params as Params | undefined)),
      goBack: () => {
        if (screen.canGoBack()) screen.goBack();
      },
      canGoBack: () => screen.canGoBack(),
      popToTop: () => screen.dispatch(StackActions.popToTop()),
      /** Counted from the calling screen, whatever has opened on top of it. */
      pop: (count = 1) => screen.dispatch(({ key }) => ({ ...StackActions.pop(count), target: key })),
      /** Back to a screen beneath the calling one, which gives way to it if there is none. */
      popTo: <Told>(route: RouteName<Told>, ...[params]: Given<Told>) =>
        screen.dispatch(StackActions.popTo(route, params as Params | undefined)),
      setParams: (params: Params) => screen.setParams(params as never),
      addListener: screen.addListener,
      isFocused: () => screen.isFocused(),
    }),
    [screen, isInApp],
  );
}
