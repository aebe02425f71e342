/*
 * Works out how each leg of a trip stands by merging three sources: the flight feed, the
 * reservation system and what the booking itself says. A trip is first flattened into legs; each
 * leg then goes through either a recall, which reads the phone's store, or a fetch, which asks a
 * source whose stored word is no longer news. Both paths end in getLegNews. Fetched answers are
 * read back from the same store that recalling uses, so the state before a fetch has to be read
 * before it starts.
 */
import { pastTime } from '@/cache';
import { convertLocalToUtc } from '@/model/dates';
import type { FlightNews } from '@/model/flights';
import type { BookingDesignator, BookingSegment, UserTrip } from '@/model/records';
import { fanOut } from '@/services/request';

import { outdateCards } from '../trips/cardAge';
import { findFlight, type ToldFlight } from './findFlight';
import { fetchFlightInformation, getStoredFeeds, isFresh } from './flightInformation';
import { getLegNews, isMovedSince, type LegInBooking, type LegNews, type ToldLeg } from './legNews';
import { disproveFeed, findStoredTripStatus, loadTripStatus } from './tripStatus';

/** A leg, or a segment of which no leg is known. */
export interface FlownLeg {
  segment: Pick<BookingSegment, 'identifier' | 'externalIdentifier'>;
  designator?: BookingDesignator;
  /**
   * Without it the reservation system is not asked about the leg.
   */
  legKey?: string;
  booked?: LegInBooking;
}

export interface BookedLeg extends FlownLeg {
  segment: BookingSegment;
}

export type BookedLegNews = BookedLeg & LegNews;

type Trip = Pick<UserTrip, 'booking' | 'connectedJourneys'>;

/** The journeys that connect included. */
export const listLegs = ({ booking, connectedJourneys }: Trip): BookedLeg[] =>
  connectedJourneys
    .flatMap(({ segments }) => segments)
    .flatMap(segment => {
      // A booking without this time passes 0, the earliest moment, so that it does not make a
      // stored answer look outdated.
      const retrievedAt = pastTime(booking.retrievedAt ?? 0);
      const plannedAt = pastTime(booking.timetableReadAt ?? 0);
      const legs = segment.legs.map(({ designator, legKey, operationsInfo }) => ({
        segment,
        designator,
        legKey,
        booked: {
          departureStatus: operationsInfo?.departureStatus,
          retrievedAt,
          planned: { departure: designator?.departure, toldAt: plannedAt },
        },
      }));
      // A segment without legs still gives one entry. It has neither legKey nor booked, so the
      // feed alone can tell of it, and retrievedAt counts as 0.
      return legs.length > 0 ? legs : [{ segment, designator: segment.designator }];
    });

/**
 * How the legs of a trip stand. Whoever has told nothing within the last minute, or since the booking was retrieved or the
 * timetable moved, is asked; the live feed only if it is wanted.
 */
export async function fetchTripNews(trip: Trip, withFeed?: boolean): Promise<BookedLegNews[]> {
  // Has to come before the fetch, which overwrites what the phone knows. Both lists come from
  // listLegs in the same order, so an index means the same leg in each.
  const known = await recallTripNews(trip);
  const told = await fanOut(listLegs(trip), async leg => ({
    ...leg,
    ...(await fetchLegNews(leg, withFeed)),
  }));
  // A leg that had no news before does not count as changed, so hearing of it for the first time
  // leaves the cards as they are.
  const isOther = known.some(({ news }, index) => news && !isSameNews(news, told[index]?.news));
  if (isOther) outdateCards();
  return told;
}

const isSameNews = (one: FlightNews, other: FlightNews | undefined): boolean =>
  one.departureStatus === other?.departureStatus &&
  one.arrivalStatus === other.arrivalStatus &&
  one.estimatedDepartureTime === other.estimatedDepartureTime &&
  one.estimatedArrivalTime === other.estimatedArrivalTime;

/** As far as the phone knows. Nobody is asked. */
export const recallTripNews = (trip: Trip): Promise<BookedLegNews[]> =>
  Promise.all(listLegs(trip).map(async leg => ({ ...leg, ...(await recallLegNews(leg)) })));

export async function fetchLegNews(leg: FlownLeg, withFeed = true): Promise<LegNews> {
  // allSettled keeps a failure of the reservation system from discarding what the feed tells;
  // whether it matters is decided at the end.
  const [flight, [asked]] = await Promise.all([
    withFeed ? askFeed(leg) : findStoredFlight(leg),
    Promise.allSettled([askReservationSystem(leg)]),
  ]);
  // Also a system that is out of order answers as if it did not follow the leg.
  const answer = asked.status === 'fulfilled' ? asked.value : undefined;
  const { retrievedAt = 0 } = leg.booked ?? {};
  // The feed was asked, yet its word is older than the booking. Told at 10:02 with a booking
  // retrieved at 10:05, it is silent about those three minutes.
  const isFeedSilent = withFeed && flight !== undefined && flight.toldAt < retrievedAt;
  // The mark is stored on the leg's trip status, so it needs an answer, and it is skipped when it
  // already reaches this retrieval.
  if (isFeedSilent && answer && (answer.disprovesUntil ?? 0) < retrievedAt) {
    await disproveFeed(answer.legKey, retrievedAt);
  }
  // Without an answer the last stored status is used, however old. The failure is passed on only
  // if the feed has no current news to make up for it.
  return {
    ...getLegNews(flight, answer ?? (await findStoredTripStatus(leg.legKey)), leg.booked),
    failure: asked.status === 'fulfilled' || isNews(flight, leg) ? undefined : asked.reason,
  };
}

export const recallLegNews = async (leg: FlownLeg): Promise<LegNews> =>
  getLegNews(await findStoredFlight(leg), await findStoredTripStatus(leg.legKey), leg.booked);

/**
 * All of it must hold: told at all, fresh, not older than the booking, and not overtaken by a
 * moved timetable. Something told 30 seconds ago is still no news if the booking was retrieved 10
 * seconds ago.
 */
const isNews = (told: ToldLeg | undefined, { booked }: FlownLeg): boolean =>
  told !== undefined &&
  isFresh(told) &&
  told.toldAt >= (booked?.retrievedAt ?? 0) &&
  !isMovedSince(told, booked);

async function askFeed(leg: FlownLeg): Promise<ToldFlight | undefined> {
  const { origin, departure } = leg.designator ?? {};
  if (!origin || !departure) return undefined;
  const known = await findStoredFlight(leg);
  // The cache is bypassed only when the phone knows the flight but that knowledge is no longer
  // news. A failed request becomes undefined, and the stored feeds have to do.
  const answer = await fetchFlightInformation({
    departureAirport: origin,
    startDate: convertLocalToUtc(departure),
    ignoreCache: known && !isNews(known, leg),
    isConnected: undefined,
  }).catch(() => undefined);
  // On a phone that is too full to store it there is nothing but the answer.
  return findStoredFlight(leg, answer && [answer]);
}

const findStoredFlight = async (
  { segment, designator }: FlownLeg,
  answers: Awaited<ReturnType<typeof getStoredFeeds>> = [],
): Promise<ToldFlight | undefined> =>
  findFlight([...answers, ...(await getStoredFeeds())], segment, designator);

async function askReservationSystem(leg: FlownLeg) {
  if (!leg.legKey) return undefined;
  // A stored status that is still news saves the request. Otherwise loadTripStatus asks and
  // stores, and its rejection is caught by allSettled in fetchLegNews.
  const known = await findStoredTripStatus(leg.legKey);
  return isNews(known, leg) ? known : loadTripStatus(leg.legKey);
}
