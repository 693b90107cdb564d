import { GraphQLClientProvider } from '@/app/graphql/client';
import { NotBuiltScreen } from '@/components/not-built/NotBuiltScreen';
import { createStack } from './stack';

const Stack = createStack();

/** The one screen that the phone's wallet opens the app for. */
export default function GoogleWalletNavigator() {
  return (
    <GraphQLClientProvider>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_bottom' }}>
        <Stack.Screen name="GoogleWalletActivityGate" component={NotBuiltScreen} />
      </Stack.Navigator>
    </GraphQLClientProvider>
  );
}
