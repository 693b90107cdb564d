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

/** The navigation of the root that shows the screen. `RootNavigation` always moves the app's main root. */
export const NavigationHandle = createContext(navigationRef);

/**
 * Navigation from the calling screen, even if others have opened on top of it. `navigate`, `navigateFromHome` and the
 * functions for tabs are those of `RootNavigation`.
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
      /** Replaces the calling screen. */
      replace: <Told>(route: RouteName<Told>, ...[params]: Given<Told>) =>
        screen.dispatch(({ key }) => ({
          ...StackActions.replace(route, params as Params | undefined),
          target: key,
        })),
      /** Opens a screen in place of the steps that began with the screen `first`, such as those of a form that was sent. */
      replaceSteps: <Told>(first: string, route: RouteName<Told>, ...[params]: Given<Told>) =>
        screen.dispatch((state) => {
          const place = state.routes.findIndex(({ name }) => name === first);
          const beneath = place < 0 ? state.routes : state.routes.slice(0, place);
          const routes = [...beneath, { name: route, params }];
          return CommonActions.reset({ ...state, routes, index: beneath.length } as typeof state);
        }),
      goBack: () => {
        if (!screen.canGoBack()) return;
        // The first screen of a stack closes with the whole stack.
        screen.dispatch(({ key, index }) => ({
          ...CommonActions.goBack(),
          target: index > 0 ? key : undefined,
        }));
      },
      canGoBack: () => screen.canGoBack(),
      popToTop: () => screen.dispatch(StackActions.popToTop()),
      /**
       * Returns to a screen beneath the calling one, which keeps its other parameters. If there is none, it replaces the
       * calling one.
       */
      popTo: <Told>(route: RouteName<Told>, ...[params]: Given<Told>) =>
        screen.dispatch(StackActions.popTo(route, params as Params | undefined, { merge: true })),
      setParams: (params: Params) => screen.setParams(params as never),
      addListener: screen.addListener,
      isFocused: () => screen.isFocused(),
    }),
    [screen, isInApp],
  );
}
