import type { ComponentType } from 'react';
import type { TabRoutes } from './names';

export type ScreenOptions = {
  presentation?: 'card' | 'modal' | 'fullScreenModal';
  animation?: 'none' | 'slide_from_right' | 'slide_from_bottom';
  gestureEnabled?: boolean;
  fullScreenGestureEnabled?: boolean;
  headerShown?: boolean;
  headerBackTitleVisible?: boolean;
};

/** One route of a domain's route list. */
export type RouteEntry = {
  name: string;
  /** A function, so that the screen's code loads when the screen opens. */
  getComponent: () => ComponentType;
  /** The path of the route's links, below its tab's path. */
  link?: string;
  /** The parameters that the query of a link may set. Those of the path need no entry. */
  linkParams?: readonly string[];
  /** The stack that shows the route; without one it opens in front of the tabs. */
  stack?: TabRoutes;
  options?: ScreenOptions;
  initialParams?: Record<string, unknown>;
};

/** Covers the whole screen, without an animation, and can't be swiped away. */
export const fullScreenOptions: ScreenOptions = {
  presentation: 'fullScreenModal',
  animation: 'none',
  gestureEnabled: false,
  fullScreenGestureEnabled: false,
  headerShown: false,
  headerBackTitleVisible: false,
};
