import { type Route as RouteState, useRoute } from '@react-navigation/native';

import type { RouteParams } from './routeParams';
import { ROUTE_PARAMS_KEY } from './routeParamsKey';

/** The parameters with which the screen was last opened. */
export function useRouteParams<Route extends keyof RouteParams>(_route: Route): RouteParams[Route] {
  type RouteWithParams = { params: { [ROUTE_PARAMS_KEY]: RouteParams[Route] } };
  return useRoute<RouteState<Route> & RouteWithParams>().params[ROUTE_PARAMS_KEY];
}
