import { addTimespan } from '@/model/dates';
import { isOperatedByBrevan } from '@/model/flights';
import { isDeparturePast } from '@/model/questions';
import type { Booking, UserTrip } from '@/model/records';
import { clock } from '@/platform/clock';
import { fanOut } from '@/services/request';

import { hasLeft } from '../flights/legNews';
import { type BookedLeg, fetchLegNews, listLegs, recallLegNews } from '../flights/tripNews';
import { getBookingTrips } from './bookingTrips';

/** A flight that is later than this is taken to have left. */
const LONGEST_DELAY = { days: 1 };

/**
 * An hour after a flight should have left, its trip is no longer among those to come. The phone may not have heard that
 * it is late: this asks, unless it has heard that the flight has left. The answers are stored, where the lists read them.
 */
export async function askAboutLateFlights(bookings: readonly Booking[]): Promise<void> {
  const found = await fanOut(bookings, booking => getBookingTrips(booking));
  const trips = found.flatMap(({ userTrips }) => userTrips);
  await fanOut(trips.filter(mayBeWaiting).flatMap(listLegs), askUnlessItHasLeft);
}

const mayBeWaiting = ({ lastDeparture }: UserTrip) =>
  isDeparturePast(lastDeparture) && addTimespan(lastDeparture, LONGEST_DELAY) > clock.now();

async function askUnlessItHasLeft(leg: BookedLeg): Promise<void> {
  if (!isOperatedByBrevan(leg.segment)) return;
  if (!hasLeft(await recallLegNews(leg))) await fetchLegNews(leg);
}
