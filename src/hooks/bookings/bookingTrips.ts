import { addTimespan } from '@/model/dates';
import { SegmentType } from '@/model/enumerations';
import { getConnectedJourneys, getDesignatorFromSegments } from '@/model/questions';
import type { Booking, BookingJourney, UserTrip } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { clock } from '@/platform/clock';

import { findTimeZone, getInstant } from './stationTimes';

export interface BookingTrips {
  /** Those that are still to come, or left within the last two days. */
  userTrips: UserTrip[];
  /** There were trips, but they are all longer ago. */
  isPastBooking: boolean;
}

const SHOWN_AFTER_DEPARTURE = { days: 2 };

/** The zone finder can be one that asks nobody. */
export async function getBookingTrips(
  booking: Booking,
  findZone = findTimeZone,
): Promise<BookingTrips> {
  const journeys = booking.journeys.filter(
    ({ segments }) => segments[0]?.segmentType !== SegmentType.Passive,
  );
  const trips = await Promise.all(journeys.map(journey => makeTrip(booking, journey, findZone)));
  // Of a booking that arrived incomplete, some trips alone would pass for all.
  if (!trips.every(filterOptionals)) return { userTrips: [], isPastBooking: false };

  const now = clock.now();
  const userTrips = trips.filter(
    ({ utcDeparture }) => addTimespan(utcDeparture, SHOWN_AFTER_DEPARTURE) > now,
  );
  return { userTrips, isPastBooking: trips.length > 0 && userTrips.length === 0 };
}

async function makeTrip(
  booking: Booking,
  journey: BookingJourney,
  findZone: typeof findTimeZone,
): Promise<UserTrip | undefined> {
  const { journeyKey = '' } = journey;
  const connectedJourneys = getConnectedJourneys(booking.journeys, journeyKey);
  const segments = connectedJourneys.flatMap(connected => connected.segments);
  const designator = getDesignatorFromSegments(segments);
  if (!designator?.departure || !designator.arrival) return undefined;

  const { origin = '', destination = '', departure, arrival } = designator;
  const [originTimeZone, destinationTimeZone] = await Promise.all([
    findZone(origin),
    findZone(destination),
  ]);
  return {
    origin,
    destination,
    departure,
    arrival,
    originTimeZone,
    destinationTimeZone,
    utcDeparture: getInstant(departure, originTimeZone),
    utcArrival: getInstant(arrival, destinationTimeZone),
    journeyKey,
    flightNumber: segments[0]?.identifier?.identifier,
    legKeys: segments.flatMap(({ legs }) => legs.flatMap(({ legKey }) => legKey ?? [])),
    booking,
    journey,
    connectedJourneys,
  };
}
