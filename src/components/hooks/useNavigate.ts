import { RootNavigation, useNavigation, type Given, type Params, type RouteName } from '@/core/navigation';

export const useNavigate = () => useNavigation().navigate;

const isPressEvent = (value: unknown) =>
  typeof value === 'object' && value !== null && 'nativeEvent' in value;

/** Returns a function that opens the route. It works as a press handler, and can be called with other parameters. */
export const useNavigateOnPress =
  <Told>(route: RouteName<Told>, ...[params]: Given<Told>) =>
  (argument?: unknown) =>
    RootNavigation.open(route, (argument && !isPressEvent(argument) ? argument : params) as Params);
