import { useState } from 'react';
import { deepLinkAtom, GlobalModalRoutes, TabRoutes } from '@/core/navigation';
import { store } from '@/core/state/store';
import { useNoInternetConnectionHandler } from '@/components/hooks';
import { routes } from '../routes';
import { useOpenDeepLinkAfterLogin } from '../linking/useOpenDeepLinkAfterLogin';
import { Entrance, movingStack } from './entrance';
import { createStack, screensOf, useContentStyle } from './stack';
import { TabNavigator } from './TabNavigator';

const Stack = createStack();

/** Opens screens by itself. A component of its own, so that a link or a lost connection doesn't draw the app again. */
function Watch() {
  useOpenDeepLinkAfterLogin();
  useNoInternetConnectionHandler();
  return null;
}

export function RootNavigator() {
  const [initialRoute] = useState(() =>
    store.get(deepLinkAtom) ? GlobalModalRoutes.Loading : TabRoutes.Root,
  );
  return (
    <>
      <Stack.Navigator
        layout={movingStack}
        initialRouteName={initialRoute}
        screenOptions={{
          headerShown: false,
          animation: 'slide_from_bottom',
          contentStyle: useContentStyle(),
        }}
      >
        <Stack.Screen
          name={TabRoutes.Root}
          component={TabNavigator}
          layout={({ children }) => <Entrance>{children}</Entrance>}
        />
        <Stack.Group screenOptions={{ presentation: 'modal' }}>{screensOf(Stack, routes.Root)}</Stack.Group>
      </Stack.Navigator>
      <Watch />
    </>
  );
}
