import { ignoreFutureTime } from '@/cache';
import { convertLocalToUtc } from '@/model/dates';
import type { FlightUpdate } from '@/model/flights';
import type { BookingDesignator, BookingSegment, UserTrip } from '@/model/records';
import { mapConcurrently } from '@/services/request';

import { markCardsOutdated } from '../trips/cardAge';
import { type FeedFlight, findFlight } from './findFlight';
import { fetchFlightInformation, getStoredFeeds, isFresh } from './flightInformation';
import {
  fetchAndStoreLegOperation,
  findStoredLegOperation,
  markFeedOutdated,
} from './legOperation';
import {
  isRescheduledSince,
  type LegInBooking,
  type LegUpdate,
  resolveLegUpdate,
  type TimestampedDeparture,
} from './legUpdate';

/** A leg, or a segment whose legs are unknown. */
export interface TrackedLeg {
  segment: Pick<BookingSegment, 'identifier' | 'externalIdentifier'>;
  designator?: BookingDesignator;
  legKey?: string;
  booked?: LegInBooking;
}

export interface BookedLeg extends TrackedLeg {
  segment: BookingSegment;
}

export type BookedLegUpdate = BookedLeg & LegUpdate;

type Trip = Pick<UserTrip, 'booking' | 'connectedJourneys'>;

/** Includes the legs of connected journeys. */
export const listLegs = ({ booking, connectedJourneys }: Trip): BookedLeg[] =>
  connectedJourneys
    .flatMap(({ segments }) => segments)
    .flatMap(segment => {
      const retrievedAt = ignoreFutureTime(booking.retrievedAt ?? 0);
      const plannedAt = ignoreFutureTime(booking.timetableReadAt ?? 0);
      const legs = segment.legs.map(({ designator, legKey, operationsInfo }) => ({
        segment,
        designator,
        legKey,
        booked: {
          departureStatus: operationsInfo?.departureStatus,
          retrievedAt,
          planned: { departure: designator?.departure, receivedAt: plannedAt },
        },
      }));
      return legs.length > 0 ? legs : [{ segment, designator: segment.designator }];
    });

/**
 * The latest updates for the legs of a trip. Requests an update if the stored one is older than a minute, or if the booking was
 * retrieved or the timetable has changed since. Does not request the live feed if `withFeed` is false.
 */
export async function fetchTripUpdates(trip: Trip, withFeed?: boolean): Promise<BookedLegUpdate[]> {
  const known = await getStoredTripUpdates(trip);
  const latest = await mapConcurrently(listLegs(trip), async leg => ({
    ...leg,
    ...(await fetchLegUpdate(leg, withFeed)),
  }));
  const isOther = known.some(
    ({ flightUpdate }, index) =>
      flightUpdate && !isSameUpdate(flightUpdate, latest[index]?.flightUpdate),
  );
  if (isOther) markCardsOutdated();
  return latest;
}

const isSameUpdate = (one: FlightUpdate, other: FlightUpdate | undefined): boolean =>
  one.departureStatus === other?.departureStatus &&
  one.arrivalStatus === other.arrivalStatus &&
  one.estimatedDepartureTime === other.estimatedDepartureTime &&
  one.estimatedArrivalTime === other.estimatedArrivalTime;

/** The stored updates for the legs of a trip. Sends no request. */
export const getStoredTripUpdates = (trip: Trip): Promise<BookedLegUpdate[]> =>
  Promise.all(listLegs(trip).map(async leg => ({ ...leg, ...(await getStoredLegUpdate(leg)) })));

export async function fetchLegUpdate(leg: TrackedLeg, withFeed = true): Promise<LegUpdate> {
  const [flight, [outcome]] = await Promise.all([
    withFeed ? fetchFeedFlight(leg) : findStoredFlight(leg),
    Promise.allSettled([fetchLegOperationIfOutdated(leg)]),
  ]);
  // Undefined if the request fails, or for another airline's leg. While the reservation system is down, it may respond as if the
  // leg were another airline's.
  const received = outcome.status === 'fulfilled' ? outcome.value : undefined;
  const { retrievedAt = 0 } = leg.booked ?? {};
  const isFeedSilent = withFeed && flight !== undefined && flight.receivedAt < retrievedAt;
  if (isFeedSilent && received && (received.disprovesUntil ?? 0) < retrievedAt) {
    await markFeedOutdated(received.legKey, retrievedAt);
  }
  return {
    ...resolveLegUpdate(flight, received ?? (await findStoredLegOperation(leg.legKey)), leg.booked),
    failure: outcome.status === 'fulfilled' || isUpToDate(flight, leg) ? undefined : outcome.reason,
  };
}

export const getStoredLegUpdate = async (leg: TrackedLeg): Promise<LegUpdate> =>
  resolveLegUpdate(
    await findStoredFlight(leg),
    await findStoredLegOperation(leg.legKey),
    leg.booked,
  );

const isUpToDate = (latest: TimestampedDeparture | undefined, { booked }: TrackedLeg): boolean =>
  latest !== undefined &&
  isFresh(latest) &&
  latest.receivedAt >= (booked?.retrievedAt ?? 0) &&
  !isRescheduledSince(latest, booked);

async function fetchFeedFlight(leg: TrackedLeg): Promise<FeedFlight | undefined> {
  const { origin, departure } = leg.designator ?? {};
  if (!origin || !departure) return undefined;
  const known = await findStoredFlight(leg);
  const received = await fetchFlightInformation({
    departureAirport: origin,
    startDate: convertLocalToUtc(departure),
    ignoreCache: known && !isUpToDate(known, leg),
    isConnected: undefined,
  }).catch(() => undefined);
  // If the phone is too full to store the response, the flight is only in the response itself.
  return findStoredFlight(leg, received && [received]);
}

const findStoredFlight = async (
  { segment, designator }: TrackedLeg,
  receivedFeeds: Awaited<ReturnType<typeof getStoredFeeds>> = [],
): Promise<FeedFlight | undefined> =>
  findFlight([...receivedFeeds, ...(await getStoredFeeds())], segment, designator);

async function fetchLegOperationIfOutdated(leg: TrackedLeg) {
  if (!leg.legKey) return undefined;
  const known = await findStoredLegOperation(leg.legKey);
  return isUpToDate(known, leg) ? known : fetchAndStoreLegOperation(leg.legKey);
}
