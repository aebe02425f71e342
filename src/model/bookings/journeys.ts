import { convertLocalToUtc, toUtc } from '../dates/wallClock';
import { FareApplicationType } from '../enumerations/fares';
import { BrevanCarrierCode, ChangeReasonCode, SegmentType } from '../enumerations/flights';
import type { Booking } from '../records/booking';
import type { BookingDesignator, BookingJourney, BookingSegment } from '../records/bookingJourney';

export const findJourney = ({ journeys }: Booking, journeyKey: string) =>
  journeys.find(journey => journey.journeyKey === journeyKey);

/**
 * Finds a known journey in a newer or older version of its booking. If the timetable has changed, the journey may have a new key.
 * In that case, one common flight is enough to recognize it.
 */
export function findSameJourney(
  booking: Booking,
  known: { booking: Booking; journeyKey: string },
): BookingJourney | undefined {
  const flights = findJourney(known.booking, known.journeyKey)?.segments.map(getFlightKey);
  return (
    findJourney(booking, known.journeyKey) ??
    booking.journeys.find(({ segments }) =>
      segments.some(segment => flights?.includes(getFlightKey(segment))),
    )
  );
}

/** Carrier, number, origin and day of departure. Removes the blanks and zeros with which some responses pad the number. */
export function getFlightKey({
  identifier,
  designator,
}: Pick<BookingSegment, 'identifier' | 'designator'>): string {
  const number = identifier?.identifier?.trim().replace(/^0+/, '');
  const day = designator?.departure?.slice(0, 10);
  return [identifier?.carrierCode, number, designator?.origin, day].join(' ');
}

/** Whether the journey consists of flights of another airline. */
export const isPassiveJourney = ({ segments }: Pick<BookingJourney, 'segments'>): boolean =>
  segments[0]?.segmentType === SegmentType.Passive;

/** Where and when a sequence of flights starts and ends. */
export function getDesignatorFromSegments(
  segments: readonly Pick<BookingSegment, 'designator'>[] | undefined,
): BookingDesignator | undefined {
  const first = segments?.[0]?.designator;
  const last = segments?.at(-1)?.designator;
  if (!first || !last) return undefined;
  return {
    origin: first.origin,
    departure: first.departure,
    destination: last.destination,
    arrival: last.arrival,
  };
}

/**
 * The journeys that together make up one trip. A booking can list connecting flights of another carrier as a separate journey.
 */
export function getConnectedJourneys(
  journeys: readonly BookingJourney[],
  journeyKey: string,
): BookingJourney[] {
  const selected = journeys.findIndex(journey => journey.journeyKey === journeyKey);
  if (selected < 0) return [];
  const { origin, destination } = getDesignatorFromSegments(journeys[selected]?.segments) ?? {};

  let first = selected;
  while (
    areConnected(journeys[first - 1], journeys[first]) &&
    getDesignatorFromSegments(journeys[first - 1]?.segments)?.origin !== destination
  ) {
    first--;
  }
  let last = selected;
  while (
    areConnected(journeys[last], journeys[last + 1]) &&
    getDesignatorFromSegments(journeys[last + 1]?.segments)?.destination !== origin
  ) {
    last++;
  }
  return journeys.slice(first, last + 1);
}

const LONGEST_CONNECTION_MILLISECONDS = 24 * 3_600_000;

function areConnected(earlier: BookingJourney | undefined, later: BookingJourney | undefined) {
  if (!earlier || !later) return false;
  const there = getDesignatorFromSegments(earlier.segments);
  const onwards = getDesignatorFromSegments(later.segments);
  if (!there?.arrival || !onwards?.departure) return false;

  const isWayBack = there.origin === onwards.destination;
  const holdsPassiveFlight = [...earlier.segments, ...later.segments].some(
    ({ segmentType }) => segmentType === SegmentType.Passive,
  );
  const stay = parseClock(onwards.departure) - parseClock(there.arrival);
  return (
    holdsPassiveFlight &&
    !isWayBack &&
    there.destination === onwards.origin &&
    stay < LONGEST_CONNECTION_MILLISECONDS
  );
}

const parseClock = (stationTime: string) => toUtc(convertLocalToUtc(stationTime)).getTime();

/** Whether the airline moved the traveller to other flights after a disruption. */
export function isJourneyRebooked(journey: BookingJourney): boolean {
  return journey.segments.some(
    ({ changeReasonCode }) => changeReasonCode === ChangeReasonCode.Irop,
  );
}

/** The segment whose fare applies to the entire journey. */
export function getGoverningSegment(journey: BookingJourney): BookingSegment | undefined {
  const { segments } = journey;
  return (
    segments.find(({ fares }) =>
      fares.some(fare => fare.fareApplicationType === FareApplicationType.Governing),
    ) ??
    segments.find(
      ({ identifier }) => identifier?.carrierCode?.toUpperCase() === BrevanCarrierCode.QB,
    ) ??
    segments[0]
  );
}

export function getProductClass(journey: BookingJourney): string | undefined {
  return getGoverningSegment(journey)?.fares[0]?.productClass;
}
