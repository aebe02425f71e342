/*
 * Joins the endpoint lists of the sibling modules into one and puts a root in front of each path.
 * The token endpoints go in as they are, while the GraphQL endpoints and all the others pass
 * through `withSession` first.
 */
import type { Endpoint } from '../../http/call';
import { withSession } from '../access';
import { account } from './account';
import { bookings } from './bookings';
import { checkInResources } from './checkIn';
import { contacts } from './contacts';
import { extras } from './extras';
import { graph } from './graph';
import { memberDocuments } from './memberDocuments';
import { passengers } from './passengers';
import { payments } from './payments';
import { resources } from './resources';
import { seats } from './seats';
import { tokens } from './tokens';

/** All endpoints of the reservation system: REST under `api/nsk`, GraphQL under `api/v2/graph`. */
export const reservations: Endpoint[] = [
  ...prefixPaths('api/nsk', tokens),
  ...prefixPaths('api/v2/graph', withSession(graph)),
  ...prefixPaths(
    'api/nsk',
    withSession([
      ...bookings,
      ...passengers,
      ...contacts,
      ...checkInResources,
      ...seats,
      ...extras,
      ...payments,
      ...account,
      ...memberDocuments,
      ...resources,
    ]),
  ),
];

function prefixPaths(root: string, endpoints: readonly Endpoint[]): Endpoint[] {
  // Copies each endpoint, so the lists in the modules keep their short paths. With the root
  // `api/nsk`, `v4/booking/payments` becomes `api/nsk/v4/booking/payments`.
  return endpoints.map(endpoint => ({ ...endpoint, path: `${root}/${endpoint.path}` }));
}
