/*
 * Builds the stack navigator of a tab from that tab's route list and first screen, with the same
 * layout, slide and `returnHome` listener for each tab.
 */
import { returnHome, TabRoutes, type TabName } from '@/core/navigation';
import { firstScreens, routes } from '../routes';
import { movingStack } from './entrance';
import { createStack, screensOf } from './stack';

function tabStack(tab: TabName) {
  const Stack = createStack();
  return function TabStack() {
    return (
      <Stack.Navigator initialRouteName={firstScreens[tab]} layout={movingStack} screenListeners={returnHome}>
        <Stack.Group screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
          {screensOf(Stack, routes[tab])}
        </Stack.Group>
      </Stack.Navigator>
    );
  };
}

/**
 * These calls run once, at import. A stack made during a render would be a new component type each
 * time, and its screens would lose their state.
 */
export const HomeNavigator = tabStack(TabRoutes.Home);
export const ServicesNavigator = tabStack(TabRoutes.Services);
export const CashbackNavigator = tabStack(TabRoutes.Cashback);
export const SupportNavigator = tabStack(TabRoutes.Support);
export const MoreNavigator = tabStack(TabRoutes.More);
