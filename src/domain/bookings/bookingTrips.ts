import { addTimespan } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import {
  getConnectedJourneys,
  getDesignatorFromSegments,
  isPassiveJourney,
} from '@/model/bookings';
import type { Booking, BookingJourney, UserTrip } from '@/model/records';
import { filterOptionals } from '@/model/utilities';
import { clock } from '@/platform/clock';
import { networkState } from '@/platform/networkState';

import { getDepartureStatus, getExpectedTimes, hasLeft } from '../flights/legUpdate';
import { type BookedLeg, listLegs, getStoredLegUpdate } from '../flights/tripUpdates';
import { findTimeZone, getInstant, WESTERNMOST_TIME_ZONE } from './stationTimes';

export interface BookingTrips {
  /** Those that are still to come, or left within the last two days. */
  userTrips: UserTrip[];
  /** There were trips, but they are all longer ago. */
  isPastBooking: boolean;
}

const SHOWN_AFTER_DEPARTURE = { days: 2 };

/** So late a flight may be while the phone can ask nobody. */
export const POSSIBLE_OFFLINE_DELAY = { hours: 3 };

/** The zone finder can be one that asks nobody. */
export async function getBookingTrips(
  booking: Booking,
  findZone = findTimeZone,
): Promise<BookingTrips> {
  const journeys = booking.journeys.filter(journey => !isPassiveJourney(journey));
  const trips = await Promise.all(journeys.map(journey => makeTrip(booking, journey, findZone)));
  // Of a booking that arrived incomplete, some trips alone would pass for all.
  if (!trips.every(filterOptionals)) return { userTrips: [], isPastBooking: false };

  const now = clock.now();
  const userTrips = trips.filter(
    ({ lastDeparture }) => addTimespan(lastDeparture, SHOWN_AFTER_DEPARTURE) > now,
  );
  return { userTrips, isPastBooking: trips.length > 0 && userTrips.length === 0 };
}

/** Also of one that was flown long ago. Nothing when its booking arrived incomplete. */
export async function makeTrip(
  booking: Booking,
  journey: BookingJourney,
  findZone = findTimeZone,
): Promise<UserTrip | undefined> {
  const { journeyKey = '' } = journey;
  const connectedJourneys = getConnectedJourneys(booking.journeys, journeyKey);
  const segments = connectedJourneys.flatMap(connected => connected.segments);
  const designator = getDesignatorFromSegments(segments);
  if (!designator?.departure || !designator.arrival) return undefined;

  const { origin = '', destination = '', departure, arrival } = designator;
  const flights = listLegs({ booking, connectedJourneys });
  const [originTimeZone, destinationTimeZone, departures] = await Promise.all([
    findZone(origin),
    findZone(destination),
    // The first flight can be so late that the next has left without its passengers.
    Promise.all(flights.map(flight => getLastDeparture(flight, findZone))),
  ]);
  const utcDeparture = getInstant(departure, originTimeZone);
  return {
    origin,
    destination,
    departure,
    arrival,
    originTimeZone,
    destinationTimeZone,
    utcDeparture,
    utcArrival: getInstant(arrival, destinationTimeZone),
    lastDeparture: getLatest([utcDeparture, ...departures.filter(filterOptionals)]),
    journeyKey,
    flightNumber: segments[0]?.identifier?.identifier,
    legKeys: segments.flatMap(({ legs }) => legs.flatMap(({ legKey }) => legKey ?? [])),
    booking,
    journey,
    connectedJourneys,
  };
}

/** When a flight leaves at the latest: by the timetable, or as the phone last heard of it. */
async function getLastDeparture(
  leg: BookedLeg,
  findZone: typeof findTimeZone,
): Promise<Date | undefined> {
  const { origin = '', departure, arrival = '' } = leg.designator ?? {};
  if (!departure) return undefined;
  const [timeZone, update, isOnline] = await Promise.all([
    findZone(origin),
    getStoredLegUpdate(leg),
    networkState.isOnline(),
  ]);
  const expected = getExpectedTimes({ departure, arrival }, [update]);
  const departures = [departure, expected.departure].map(time =>
    getInstant(time, timeZone ?? WESTERNMOST_TIME_ZONE),
  );
  // Sometimes nobody knows for how long. It had not left when the phone heard so.
  const isDelayed = getDepartureStatus(update) === FlightStatus.Delayed;
  if (isDelayed) departures.push(new Date(update.receivedAt));

  // Whoever waits at the gate without a network does not hear of a delay, and needs the stored pass.
  const last = getLatest(departures);
  const mayBeDelayed = isOnline === false && !hasLeft(update);
  return mayBeDelayed ? addTimespan(last, POSSIBLE_OFFLINE_DELAY) : last;
}

const getLatest = (times: readonly Date[]) => new Date(Math.max(...times.map(Number)));
