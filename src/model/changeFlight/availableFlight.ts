/*
 * Turns one journey from the airline's availability into a flight that can replace the current
 * one. Journeys with missing data or a clash in time drop out first. The fares of the others are
 * priced against the current flight and then filtered, and the filtered list feeds both the lowest
 * fare of each cabin and the fare lists. Local station times go into the result, whereas the time
 * limits and the duration need real instants.
 */
import { BREVAN_FARE_CATEGORIES } from '../codes/products';
import { getDuration } from '../dates/durations';
import { convertToTimeZone } from '../dates/timeZones';
import type { FlightAvailabilityJourney } from '../records/flightAvailability';
import type { AvailableFlight } from '../records/flightOffers';
import type { TimeZone } from '../records/station';
import { removeWhitepaces } from '../utilities/texts';
import type { CurrentFlight } from './currentFlight';
import { getFilteredFares } from './fareSelection';
import { getLowestFare } from './lowestFare';
import { markCurrentFare, type Move, priceFares } from './offeredFares';
import { parseStationTime } from './parseStationTime';

export interface Offer {
  current: CurrentFlight;
  move: Move;
  isBookedDay: boolean;
  currencyCode: string | undefined;
  timeZones: Record<'departure' | 'arrival', TimeZone>;
  earliestDeparture?: Date;
  latestArrival?: Date;
}

const { BrevanClassic, BrevanReserve } = BREVAN_FARE_CATEGORIES;

/** Undefined if required data is missing, or if the flight overlaps with other flights of the booking. */
export function createAvailableFlight(
  availableJourney: FlightAvailabilityJourney,
  offer: Offer,
): AvailableFlight | undefined {
  const { current, move, isBookedDay, currencyCode, timeZones } = offer;
  const { journeySellKey, departureStation, arrivalStation, segments } = availableJourney;
  const departure = parseStationTime(availableJourney.scheduledTimeDeparture);
  const arrival = parseStationTime(availableJourney.scheduledTimeArrival);
  if (!journeySellKey || !departureStation || !arrivalStation) return undefined;
  if (!departure || !arrival || segments.length === 0) return undefined;

  // Wall clocks of two stations cannot be compared or subtracted directly. With offsets of -300
  // and -480 minutes, 08:00 to 10:00 becomes 13:00 to 18:00 UTC, which is five hours and not two.
  const departsAt = convertToTimeZone(timeZones.departure, departure);
  const arrivesAt = convertToTimeZone(timeZones.arrival, arrival);
  // Both limits are exclusive, and a limit that is not set restricts nothing. A departure at
  // exactly the earliest time is already rejected.
  if (offer.earliestDeparture && departsAt <= offer.earliestDeparture) return undefined;
  if (offer.latestArrival && arrivesAt >= offer.latestArrival) return undefined;

  const flightIds = segments.map(({ flightDesignator: { carrierCode, flightNumber } }) =>
    // The service pads short flight numbers with blanks.
    removeWhitepaces(`${carrierCode ?? ''}${flightNumber ?? ''}`),
  );
  // Number and order of the flights must match, too: "QB7,QB8" is not "QB7". The same flight
  // numbers on another day do not make it the booked flight.
  const isCurrent =
    isBookedDay &&
    departureStation === current.origin &&
    arrivalStation === current.destination &&
    flightIds.join() === current.flightIds.join();
  const selection = getFilteredFares({
    fares: priceFares(availableJourney.fares, current, move),
    includesOthers: current.isDisrupted || move !== 'paid',
    currentIdentifier: current.productIdentifier,
  });
  // Takes the list before `markCurrentFare` can add a booked fare that is sold out, so the lowest
  // fares come only from what is on offer.
  const forSale = { fares: selection.fares, current, move, isCurrent };
  const lowestReserveFare = getLowestFare(BrevanReserve, forSale);
  const fares = isCurrent ? markCurrentFare(selection, current) : selection.fares;
  return {
    journeySellKey,
    isConnecting: segments.length > 1,
    flightIds,
    departureAirportId: departureStation,
    departureTimeScheduled: departure,
    departureTimeActual: parseStationTime(availableJourney.estimatedTimeDeparture) ?? departure,
    arrivalAirportId: arrivalStation,
    arrivalTimeScheduled: arrival,
    arrivalTimeActual: parseStationTime(availableJourney.estimatedTimeArrival) ?? arrival,
    stopsCount: availableJourney.stops ?? 0,
    duration: getDuration(departsAt, arrivesAt),
    isPurchased: isCurrent && !current.isDisrupted,
    isRebooked: isCurrent && current.isDisrupted,
    isMixedFares: current.isMixedFares,
    isIROPDowngrade: current.isIROPDowngrade,
    lowestClassicFare: getLowestFare(BrevanClassic, forSale),
    lowestReserveFare,
    classicFares: fares.filter(({ fareCategory }) => fareCategory === BrevanClassic),
    // The traveller may not be allowed to move to this cabin, for example if they pay no fare difference.
    reserveFares: lowestReserveFare.isUnavailable
      ? []
      : fares.filter(({ fareCategory }) => fareCategory === BrevanReserve),
    currencyCode,
    availableJourney,
  };
}
