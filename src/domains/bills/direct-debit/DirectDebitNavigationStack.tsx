import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { DirectDebitRoutes } from '../routeNames';
import { DirectDebitNavigation } from './routes';

const Stack = createNativeStackNavigator<Record<string, undefined>>();

/** The steps of a Direct Debit as a stack in a tab, where they aren't modal. */
export function DirectDebitNavigationStack() {
  return (
    <Stack.Navigator initialRouteName={DirectDebitRoutes.Setup} screenOptions={{ headerShown: false }}>
      {DirectDebitNavigation.map((entry) => (
        <Stack.Screen
          key={entry.name}
          name={entry.name}
          getComponent={entry.getComponent}
          options={{ ...(entry.options as NativeStackNavigationOptions), presentation: undefined }}
        />
      ))}
    </Stack.Navigator>
  );
}
