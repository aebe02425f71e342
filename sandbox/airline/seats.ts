import { BUNDLES } from '../data/bundles';
import {
  type Cabin,
  CABINS,
  type Place,
  SEAT_LETTERS,
  type SeatGroup,
  type SeatLetter,
} from '../data/cabins';
import { PRODUCTS, SEAT_PRICES } from '../data/prices';
import type { Booking, Segment } from './booking';
import { addFee, removeFee } from './fees';
import { getPassenger, getPassengerSegment, requireFound } from './find';
import { getAircraft } from './schedule';

export const SEAT_FEE = 'SET';

export interface CabinSeat {
  designator: string;
  row: number;
  letter: SeatLetter;
  /** The index of the seat's row in the cabin's `lines`. */
  line: number;
  group: SeatGroup;
  isExitRow: boolean;
  /** Whether this is a window seat. All other seats are at the aisle. */
  isWindow: boolean;
}

/** All seats of the aircraft, from front to back. Empty for a partner's aircraft. */
export function getCabinSeats(aircraft: string): CabinSeat[] {
  const cabin = CABINS[aircraft];
  if (!cabin) return [];
  const rows = cabin.lines.flatMap((places, line) => (places.includes('seats') ? line : []));
  return rows.flatMap((line, index) => {
    const row = index + 1;
    const group = cabin.groups.findLast(({ from }) => from <= row)?.group ?? 1;
    return SEAT_LETTERS.flatMap((letters, side) => {
      if (cabin.lines[line]?.[side] !== 'seats') return [];
      const isExitRow = findPlaceInFront(cabin, line, side) === 'exit';
      return letters.map(letter => ({
        designator: `${row}${letter}`,
        row,
        letter,
        line,
        group,
        isExitRow,
        isWindow: letter === 'A' || letter === 'D',
      }));
    });
  });
}

function findPlaceInFront({ lines }: Cabin, line: number, side: number): Place | undefined {
  return lines
    .slice(0, line)
    .map(places => places[side])
    .findLast(place => place !== 'letters');
}

export function unitKey(flightKey: string, designator: string): string {
  return `U-${flightKey}-${designator}`;
}

/** Finds the segment and the seat of a unit key. */
export function getUnit(booking: Booking, key: string): { segment: Segment; designator: string } {
  const segment = requireFound(
    booking.journeys
      .flatMap(({ segments }) => segments)
      .find(({ flightKey }) => key.startsWith(unitKey(flightKey, ''))),
    'Unit',
  );
  return { segment, designator: key.slice(unitKey(segment.flightKey, '').length) };
}

const PRODUCT_PROPERTIES = { 1: 'CLASSIC', 2: 'CLASAMPL', 3: 'RESERVE' } as const;

/** The reservation system's codes for the kind of seat. */
export function getSeatProperties(aircraft: string, designator: string): string[] {
  const seat = getCabinSeats(aircraft).find(it => it.designator === designator);
  if (!seat) return [];
  return [PRODUCT_PROPERTIES[seat.group], seat.isWindow ? 'WINDOW' : 'AISLE'];
}

/** What the passenger pays for a seat of this group, before tax. */
export function getSeatPrice(segment: Segment, passengerKey: string, group: SeatGroup): number {
  const product = PRODUCTS[segment.fares[0]?.productClass ?? ''];
  const bundle = BUNDLES[getPassengerSegment(segment, passengerKey).bundleCode ?? ''];
  const isIncluded = [product, bundle].some(it => group <= (it?.includesSeats ?? 0));
  return isIncluded ? 0 : SEAT_PRICES[group];
}

/** Assigns the seat to the passenger. It replaces an earlier seat and its fee. */
export function assignSeat(
  booking: Booking,
  segment: Segment,
  passengerKey: string,
  designator: string,
  { waiveFee = false } = {},
): void {
  const seats = getCabinSeats(getAircraft(segment.flightKey));
  const { group } = requireFound(
    seats.find(it => it.designator === designator),
    'Seat',
  );
  releaseSeat(booking, segment, passengerKey);
  getPassengerSegment(segment, passengerKey).seat = { designator, isSaved: false };
  if (waiveFee) return;
  // An included seat has a fee, too, with an amount of 0.
  addFee(getPassenger(booking, passengerKey), {
    code: SEAT_FEE,
    type: 'SeatFee',
    detail: `Seat ${designator}`,
    amount: getSeatPrice(segment, passengerKey, group),
    flightKey: segment.flightKey,
  });
}

export function releaseSeat(booking: Booking, segment: Segment, passengerKey: string): void {
  const passengerSegment = getPassengerSegment(segment, passengerKey);
  if (!passengerSegment.seat) return;
  passengerSegment.seat = null;
  removeFee(getPassenger(booking, passengerKey), SEAT_FEE, segment.flightKey);
}
