import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from './routeParams';

/** What the screen was told when it was last opened. */
export function useRouteParams<Route extends keyof RouteParams>(_route: Route) {
  return useRoute<RouteProp<Pick<RouteParams, Route>, Route>>().params;
}
