import { PRODUCTS } from '../data/prices';
import type { Booking, Journey } from './booking';
import { checkInWindow } from './checkIn';
import { requireFound } from './find';
import { getJourneyFlights } from './journeys';
import { type Flight, getFlight, getStation } from './schedule';
import { addDays, getWallClockTime } from './time';
import type { World } from './world';

const LONG_DELAY_MINUTES = 120;
const FREE_MOVE_DAYS = 7;

/** What the airline lets a traveller do with a journey. */
export interface JourneyTerms {
  /** The first flight of the journey. */
  flight: Flight;
  productClass: string;
  /** Whether the passengers sit in a lower cabin than they bought. */
  isDowngraded: boolean;
  isPastCutOff: boolean;
  /** Whether a flight was cancelled, even if the passengers have been moved to another one since. */
  isDisrupted: boolean;
  isLongDelayed: boolean;
  /** Why a change is free although the flight is not disrupted. */
  advisory: Flight['advisory'];
  /**
   * Whether the traveller may move to a flight within `freeMoveDays` free of charge, because of a disruption, a long delay or an
   * advisory.
   */
  isMoveOffered: boolean;
  /**
   * Whether a move to another flight on the day of departure costs only a fee, even if the other flight has a higher fare. Only
   * possible while check-in is open.
   */
  isSameDay: boolean;
  /** Whether the fare can only be changed if a free move is offered. */
  isBasic: boolean;
  /** Whether the traveller can change or cancel the journey. */
  canChange: boolean;
  changeFees: { advance: number; sameDay: number };
  isRefundable: boolean;
  freeMoveDays: { first: string; last: string };
}

export function getJourneyTerms(
  { schedule, clock }: World,
  booking: Booking,
  journey: Journey,
): JourneyTerms {
  const now = clock.now();
  const flights = getJourneyFlights(schedule, journey);
  const flight = requireFound(flights[0], 'Flight');
  const fares = journey.segments.flatMap(segment => segment.fares);
  const productClass = fares[0]?.productClass ?? '';
  const product = PRODUCTS[productClass];

  const isCancelled = flights.some(it => it.isCancelled);
  const replaced = journey.segments.flatMap(({ replacedFlightKey }) => replacedFlightKey ?? []);
  const isDisrupted = isCancelled || replaced.length > 0;
  const isLongDelayed = flights.some(({ delayMinutes }) => delayMinutes >= LONG_DELAY_MINUTES);
  const advisory = flights.find(it => it.advisory)?.advisory ?? null;
  const isMoveOffered = isDisrupted || isLongDelayed || advisory !== null;
  const isPastCutOff = !isCancelled && checkInWindow(flight, now) === 'closed';
  const isBasic = product?.changeFees === undefined;
  const mustAskAgency = isAgencyBooking(booking) && !isDisrupted;

  const booked = replaced[0] ? getFlight(schedule, replaced[0]) : flight;
  const today = getWallClockTime(getStation(flight.origin).timeZoneCode, now);
  const first = (today > booked.departure ? today : booked.departure).slice(0, 10);
  const last = addDays(first, FREE_MOVE_DAYS);
  return {
    flight,
    productClass,
    isDowngraded: fares.some(({ classOfService }) => classOfService === 'YD'),
    isPastCutOff,
    isDisrupted,
    isLongDelayed,
    advisory,
    isMoveOffered,
    isSameDay: !isBasic && !isMoveOffered && checkInWindow(flight, now) === 'open',
    isBasic,
    canChange: !isPastCutOff && !mustAskAgency && (!isBasic || isMoveOffered),
    changeFees: product?.changeFees ?? { advance: 0, sameDay: 0 },
    isRefundable: isDisrupted || product?.isRefundable === true,
    freeMoveDays: { first, last },
  };
}

export function isAgencyBooking({ contacts }: Booking): boolean {
  return contacts.some(({ sourceOrganization }) => sourceOrganization);
}

export function getMovePrice(
  { isMoveOffered, isSameDay, flight, freeMoveDays }: JourneyTerms,
  date: string,
): 'free' | 'fee only' | 'fee and fare' {
  if (isMoveOffered && date >= freeMoveDays.first && date <= freeMoveDays.last) return 'free';
  return isSameDay && flight.departure.startsWith(date) ? 'fee only' : 'fee and fare';
}

/**
 * A move that is free or costs only a fee stays within the product that was bought. Otherwise, all products are offered except
 * cheaper ones and those for points, pass holders or staff.
 */
export function getOfferedProducts(terms: JourneyTerms, date: string): string[] {
  const { productClass } = terms;
  if (getMovePrice(terms, date) !== 'fee and fare') return [productClass];
  const bought = PRODUCTS[productClass]?.factor ?? 0;
  return Object.entries(PRODUCTS)
    .filter(([, { factor, points, soldOnlyTo }]) => factor >= bought && !points && !soldOnlyTo)
    .map(([code]) => code);
}
