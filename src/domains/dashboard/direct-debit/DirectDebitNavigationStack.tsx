import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { DashboardRoutes } from '../routeNames';
import { DirectDebitNavigation } from './routes';

const Stack = createNativeStackNavigator<Record<string, undefined>>();

/** The steps one behind the other in the Home tab, where they aren't sheets. */
export const DirectDebitNavigationStack = () => (
  <Stack.Navigator initialRouteName={DashboardRoutes.DirectDebitSetup} screenOptions={{ headerShown: false }}>
    {DirectDebitNavigation.map((entry) => (
      <Stack.Screen key={entry.name} name={entry.name} getComponent={() => entry.component} />
    ))}
  </Stack.Navigator>
);
