import { type Route as RouteState, useRoute } from '@react-navigation/native';

import type { RouteParams } from './routeParams';

/** What the screen was told when it was last opened. */
export function useRouteParams<Route extends keyof RouteParams>(_route: Route): RouteParams[Route] {
  return useRoute<RouteState<Route> & { params: RouteParams[Route] }>().params;
}
