import { LoggedOutRoutes } from '@/core/session/routeNames';
import { LoggedOutAuthNavigation } from '../loggedOutRoutes';
import { movingStack } from './entrance';
import { createStack, screensOf, useContentStyle } from './stack';

const Stack = createStack();

export function AuthNavigator() {
  return (
    <Stack.Navigator
      layout={movingStack}
      initialRouteName={LoggedOutRoutes.Authenticate}
      screenOptions={{ contentStyle: useContentStyle() }}
    >
      <Stack.Group screenOptions={{ headerShown: false }}>
        {screensOf(Stack, LoggedOutAuthNavigation)}
      </Stack.Group>
    </Stack.Navigator>
  );
}
