import { useRoute } from '@react-navigation/native';
import type { RouteName } from './route';

/**
 * What the calling screen was told when it was opened. A link can open every route that has a path, and brings texts
 * alone: what its path doesn't name may be missing, and the route's type has to say so.
 */
export const useRouteParams = <Told>(_route: RouteName<Told>) => (useRoute().params ?? {}) as Told;
