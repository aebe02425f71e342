import { type Route as RouteState, useRoute } from '@react-navigation/native';

import { GIVEN } from './givenParams';
import type { RouteParams } from './routeParams';

/** What the screen was told when it was last opened. */
export function useRouteParams<Route extends keyof RouteParams>(_route: Route): RouteParams[Route] {
  type Given = { params: { [GIVEN]: RouteParams[Route] } };
  return useRoute<RouteState<Route> & Given>().params[GIVEN];
}
