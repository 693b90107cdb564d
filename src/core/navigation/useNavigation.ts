import {
  CommonActions,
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

/**
 * The moves that start from the calling screen, whatever has opened on top of it. To any other screen they go as
 * `RootNavigation` does.
 */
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
        screen.dispatch(({ key }) => ({
          ...StackActions.replace(route, params as Params | undefined),
          target: key,
        })),
      goBack: () => {
        if (!screen.canGoBack()) return;
        // The first screen of a stack leaves with its stack.
        screen.dispatch(({ key, index }) => ({
          ...CommonActions.goBack(),
          target: index > 0 ? key : undefined,
        }));
      },
      canGoBack: () => screen.canGoBack(),
      popToTop: () => screen.dispatch(StackActions.popToTop()),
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
