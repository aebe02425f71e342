import { PRODUCTS } from '../data/prices';
import { roundToCents } from './amounts';
import type { Booking, Charge, Fare, Journey } from './booking';
import { FLIGHT_DIRECTIONS, type SegmentType } from './codes';
import { requireFound } from './find';
import {
  type Flight,
  getFlight,
  getFlightsOnDate,
  isInternational,
  type Schedule,
} from './schedule';
import { MINUTE } from './time';

interface SaleOptions {
  /** "YD" means that the passengers sit in a lower cabin than they bought, "YA" that they sit in a higher one. */
  classOfService?: string;
  /** `Passive` is a partner's flight, booked and paid elsewhere. */
  segmentType?: SegmentType;
}

/** Adds a journey for all passengers of the booking. */
export function addJourney(
  booking: Booking,
  flights: readonly Flight[],
  productClass: string,
  options?: SaleOptions,
): Journey {
  const journey = createJourney(booking, flights, productClass, options);
  booking.journeys.push(journey);
  return journey;
}

/** Creates a journey for all passengers of the booking, but does not add it to the booking. */
export function createJourney(
  booking: Booking,
  flights: readonly Flight[],
  productClass: string,
  { classOfService = 'M', segmentType = 'Normal' }: SaleOptions = {},
): Journey {
  const passengerTypes = [...new Set(booking.passengers.map(({ typeCode }) => typeCode))];
  return {
    journeyKey: getJourneyKey(flights),
    segments: flights.map((flight, index) => {
      const fare: Fare = {
        productClass,
        classOfService,
        fareBasisCode: `${classOfService}${productClass}CA`,
        applicationType: index === 0 ? 'Governing' : 'Sector',
        passengerFares: passengerTypes.map(passengerType => ({
          passengerType,
          charges: getFareCharges(flight, productClass),
        })),
      };
      return {
        segmentKey: getSegmentKey(flight),
        flightKey: flight.key,
        type: segmentType,
        changeReason: 'NoChange',
        isStandby: false,
        isSaved: false,
        fares: segmentType === 'Passive' ? [] : [fare],
        passengers: booking.passengers.map(({ passengerKey }) => ({
          passengerKey,
          liftStatus: 'Default',
          boardingSequence: null,
          bundleCode: null,
          seat: null,
          ssrs: [],
        })),
      };
    }),
  };
}

/** The journeys that the airline has sold itself. Leaves out partners' flights. */
export function getOwnJourneys({ journeys }: Booking): Journey[] {
  return journeys.filter(({ segments }) => segments[0]?.type !== 'Passive');
}

/** The first journey is outbound, all others are inbound. */
export function getDirection(booking: Booking, { journeyKey }: Journey): number {
  const [first] = getOwnJourneys(booking);
  return first?.journeyKey === journeyKey ? FLIGHT_DIRECTIONS.Outbound : FLIGHT_DIRECTIONS.Inbound;
}

/** First and last station, such as "YYZ-YUL". */
export function getRoute(flights: readonly Flight[]): string {
  return `${flights[0]?.origin}-${flights.at(-1)?.destination}`;
}

export function getJourneyFlights(
  schedule: Schedule,
  { segments }: Pick<Journey, 'segments'>,
): Flight[] {
  return segments.map(({ flightKey }) => getFlight(schedule, flightKey));
}

const CHANGE_MINUTES = { least: 45, most: 360 };

/**
 * The journeys from one station to another on a date, including cancelled flights. Non-stop flights come first, then journeys with
 * one change. A journey with a change is left out if it takes more than twice as long in the air as a non-stop flight.
 */
export function getJourneysOnDate(
  schedule: Schedule,
  date: string,
  origin: string,
  destination: string,
): Flight[][] {
  const nonStop = getFlightsOnDate(schedule, date, { origin, destination }).map(flight => [flight]);
  const withChange = getFlightsOnDate(schedule, date, { origin }).flatMap(first => {
    const onward = getFlightsOnDate(schedule, first.arrival.slice(0, 10), {
      origin: first.destination,
      destination,
    }).find(({ departsAt }) => {
      const minutes = (departsAt.getTime() - first.arrivesAt.getTime()) / MINUTE;
      return minutes >= CHANGE_MINUTES.least && minutes <= CHANGE_MINUTES.most;
    });
    if (!onward) return [];
    const isDetour =
      nonStop[0] && getFlyingMinutes([first, onward]) > 2 * getFlyingMinutes(nonStop[0]);
    return isDetour ? [] : [[first, onward]];
  });
  return [...nonStop, ...withChange];
}

function getFlyingMinutes(flights: readonly Flight[]): number {
  return flights.reduce(
    (sum, { departsAt, arrivesAt }) => sum + (arrivesAt.getTime() - departsAt.getTime()) / MINUTE,
    0,
  );
}

export function getJourneyKey(flights: readonly Flight[]): string {
  return `J-${flights.map(({ key }) => key).join('~')}`;
}

export function getSegmentKey({ key }: Flight): string {
  return `S-${key}`;
}

/** What one passenger pays for the flight. Both bookings and the flight search use this, so that their prices agree. */
export function getFareCharges(flight: Flight, productClass: string): Charge[] {
  const { factor, points, soldOnlyTo } = requireFound(PRODUCTS[productClass], 'Fare');
  if (soldOnlyTo === 'passHolders') return [{ type: 'FarePrice', code: '', detail: '', amount: 0 }];
  const fare = roundToCents((60 + getFlyingMinutes([flight]) * 0.8) * factor);
  const charges: Charge[] = [
    { type: 'FarePrice', code: '', detail: '', amount: fare },
    { type: 'FareSurcharge', code: 'NAV', detail: 'Navigation surcharge', amount: 12 },
    { type: 'TravelFee', code: 'AIF', detail: 'Airport improvement fee', amount: 35 },
    isInternational(flight)
      ? { type: 'Tax', code: 'US', detail: 'Transportation tax', amount: 29.4 }
      : { type: 'Tax', code: 'GST', detail: 'Goods and services tax', amount: getTax(fare) },
  ];
  if (points) charges.push({ type: 'FarePoints', code: '', detail: '', amount: points });
  return charges;
}

function getTax(fare: number): number {
  return roundToCents(fare * 0.05);
}
