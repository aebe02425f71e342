import { addTimespan } from '@/model/dates';
import { isOperatedByBrevan } from '@/model/flights';
import { isDeparturePast } from '@/model/bookings';
import type { Booking, UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';
import { mapConcurrently } from '@/services/request';

import { hasLeft } from '../flights/legUpdate';
import {
  type BookedLeg,
  fetchLegUpdate,
  listLegs,
  getStoredLegUpdate,
} from '../flights/tripUpdates';
import { getBookingTrips } from './bookingTrips';

/** A flight that is later than this is taken to have left. */
const LONGEST_DELAY = { days: 1 };

/**
 * An hour after a flight should have left, its trip is no longer among those to come. The phone may not have heard that
 * it is late: this asks, unless it has heard that the flight has left. The answers are stored, where the lists read them.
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
