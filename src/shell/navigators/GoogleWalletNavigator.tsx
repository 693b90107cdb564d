import { atom } from 'jotai';
import { GraphQLClientProvider } from '@/core/graphql/client';
import type { RouteEntry } from '@/core/navigation';
import { LoggedInFeatureFlagsProvider } from '@/shell/flags/LoggedInFeatureFlagsProvider';
import { ActivityGate } from '@/domains/cashback';
import { createStack, screensOf, useContentStyle } from './stack';

const Stack = createStack();

const screens: RouteEntry[] = [{ name: 'GoogleWalletActivityGate', getComponent: () => ActivityGate }];

const isReadyAtom = atom(false);

/** The only screen of the root that Google Wallet starts. */
export default function GoogleWalletNavigator() {
  const contentStyle = useContentStyle();
  return (
    <GraphQLClientProvider>
      <LoggedInFeatureFlagsProvider domain="google-wallet" readyAtom={isReadyAtom}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_bottom', contentStyle }}>
          {screensOf(Stack, screens)}
        </Stack.Navigator>
      </LoggedInFeatureFlagsProvider>
    </GraphQLClientProvider>
  );
}
