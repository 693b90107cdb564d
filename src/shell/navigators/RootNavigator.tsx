import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { deepLinkAtom, GlobalModalRoutes, TabRoutes } from '@/core/navigation';
import { useNoInternetConnectionHandler } from '@/components/hooks';
import { routes } from '../routes';
import { useOpenDeepLinkAfterLogin } from '../linking/useOpenDeepLinkAfterLogin';
import { Entrance, movingStack } from './entrance';
import { createStack, screensOf, useContentStyle } from './stack';
import { TabNavigator } from './TabNavigator';

const Stack = createStack();

export function RootNavigator() {
  const pendingLink = useAtomValue(deepLinkAtom);
  const [initialRoute] = useState(pendingLink ? GlobalModalRoutes.Loading : TabRoutes.Root);
  useOpenDeepLinkAfterLogin();
  useNoInternetConnectionHandler();
  return (
    <Stack.Navigator
      layout={movingStack}
      initialRouteName={initialRoute}
      screenOptions={{ headerShown: false, animation: 'slide_from_bottom', contentStyle: useContentStyle() }}
    >
      <Stack.Screen
        name={TabRoutes.Root}
        component={TabNavigator}
        layout={({ children }) => <Entrance>{children}</Entrance>}
      />
      <Stack.Group screenOptions={{ presentation: 'modal' }}>{screensOf(Stack, routes.Root)}</Stack.Group>
    </Stack.Navigator>
  );
}
