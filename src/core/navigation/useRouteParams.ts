import { useRoute } from '@react-navigation/native';
import type { RouteName } from './route';

/**
 * The calling screen's parameters. Links open every route with a path, and set only the texts of the path and of
 * `linkParams`: all other parameters are missing, so the route's type has to mark them as optional.
 */
export const useRouteParams = <Told>(_route: RouteName<Told>) => (useRoute().params ?? {}) as Told;
