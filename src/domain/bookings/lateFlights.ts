import { isDeparturePast } from '@/model/bookings';
import { addTimespan } from '@/model/dates';
import { isOperatedByBrevan } from '@/model/flights';
import type { Booking, UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';
import { mapConcurrently } from '@/services/request';

import { hasLeft } from '../flights/legUpdate';
import {
  type BookedLeg,
  fetchLegUpdate,
  getStoredLegUpdate,
  listLegs,
} from '../flights/tripUpdates';
import { getBookingTrips } from './bookingTrips';

/** After this delay, a flight is assumed to have left. */
const LONGEST_DELAY = { days: 1 };

/**
 * An hour after its last known departure time, a trip is no longer listed as upcoming, although its flight may be even later. So
 * this fetches and stores the latest updates for its flights, except those of partners and those that are known to have left.
 */
export async function fetchLateFlightStatuses(bookings: readonly Booking[]): Promise<void> {
  const found = await mapConcurrently(bookings, booking => getBookingTrips(booking));
  const trips = found.flatMap(({ userTrips }) => userTrips);
  await mapConcurrently(trips.filter(mayNotHaveLeft).flatMap(listLegs), fetchStatusUnlessLeft);
}

const mayNotHaveLeft = ({ lastDeparture }: UserTrip) =>
  isDeparturePast(lastDeparture) && addTimespan(lastDeparture, LONGEST_DELAY) > clock.now();

async function fetchStatusUnlessLeft(leg: BookedLeg): Promise<void> {
  if (!isOperatedByBrevan(leg.segment)) return;
  if (!hasLeft(await getStoredLegUpdate(leg))) await fetchLegUpdate(leg);
}
