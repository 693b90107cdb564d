import { useRoute } from '@react-navigation/native';
import type { RouteName } from './route';

/**
 * The calling screen's parameters. Links open every route with a path, and pass only texts: parameters that aren't in
 * the path may be missing, so the route's type has to mark them as optional.
 */
export const useRouteParams = <Told>(_route: RouteName<Told>) => (useRoute().params ?? {}) as Told;
