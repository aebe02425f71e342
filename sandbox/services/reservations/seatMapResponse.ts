/*
 * Draws an aircraft cabin as a grid of equally large units and prices its seats for one segment.
 * Fittings, row numbers and seats all start from `buildUnit`, so they share one coordinate system.
 * Which seats are taken depends on the session, and fees are worked out separately for each
 * passenger and seat group. The caller flattens the results, so an empty list leaves a segment out
 * of the answer.
 */
import type { Segment } from '../../airline/booking';
import { SEAT_AVAILABILITIES } from '../../airline/codes';
import { buildFeeCharges } from '../../airline/fees';
import { getFlight } from '../../airline/schedule';
import { getTakenSeats } from '../../airline/seating';
import {
  type CabinSeat,
  getCabinSeats,
  getSeatPrice,
  SEAT_FEE,
  unitKey,
} from '../../airline/seats';
import { bookingInState } from '../../airline/session';
import type { Session, World } from '../../airline/world';
import { type Cabin, CABINS, SEAT_LETTERS } from '../../data/cabins';
import { buildChargeResponse } from './passengerResponse';
import { REST } from './responseFormat';

const UNIT_TYPES = { seats: 1, exit: 20, letters: 21, lavatory: 23, closet: 28, galley: 29 };
/**
 * `COLUMNS` is spaced for this size: A covers 0 to 2, B 2 to 4, the row number 5 to 7 and C 7 to
 * 9. A larger size alone would make the columns overlap.
 */
const UNIT_SIZE = 2;
/** The left edge of each column, counted from the left wall. */
const COLUMNS = { A: 0, B: 2, rowNumber: 5, C: 7, D: 9 };

/** The seat map as this session sees it, with the price of each seat group for each passenger. Empty for a partner's aircraft. */
export function buildSeatMapResponse(world: World, session: Session, segment: Segment) {
  const { origin, destination, aircraft } = getFlight(world.schedule, segment.flightKey);
  const cabin = CABINS[aircraft];
  if (!cabin) return [];

  const seats = getCabinSeats(aircraft);
  const holders = getTakenSeats(world, session, segment.flightKey);
  // A seat without an entry in `holders` is free. The same rule makes its availability fall back
  // to 'Open' below, so the count and the units agree.
  const availableUnits = seats.filter(({ designator }) => !holders.has(designator)).length;
  // The width is 9 + 2 = 11, the right edge of column D. A cabin with 20 lines would have a length
  // of 40. In the seat units, the spread of `buildUnit` must come first, because the later fields
  // replace its `assignable: false` and `group: 0`.
  const compartment = {
    designator: 'Y',
    sequence: 1,
    availableUnits,
    width: COLUMNS.D + UNIT_SIZE,
    length: cabin.lines.length * UNIT_SIZE,
    units: [
      ...buildFittingUnits(cabin),
      ...buildRowNumberUnits(seats),
      ...seats.map(seat => ({
        ...buildUnit('seats', seat.line, seat.letter),
        assignable: true,
        unitKey: unitKey(segment.flightKey, seat.designator),
        designator: seat.designator,
        availability: SEAT_AVAILABILITIES[holders.get(seat.designator) ?? 'Open'],
        group: seat.group,
        properties: buildSeatProperties(seat),
      })),
    ],
  };
  const { currencyCode } = bookingInState(session);
  return {
    seatMap: {
      departureStation: origin,
      arrivalStation: destination,
      equipmentType: aircraft,
      availableUnits,
      decks: { 1: { number: 1, compartments: { Y: compartment } } },
    },
    fees: Object.fromEntries(
      segment.passengers.map(({ passengerKey }) => [
        passengerKey,
        { passengerKey, groups: buildFeeGroups(segment, passengerKey, currencyCode) },
      ]),
    ),
  };
}

function buildUnit(kind: keyof typeof UNIT_TYPES, line: number, column: keyof typeof COLUMNS) {
  return {
    type: UNIT_TYPES[kind],
    assignable: false,
    group: 0,
    x: COLUMNS[column],
    y: line * UNIT_SIZE,
    width: UNIT_SIZE,
    height: UNIT_SIZE,
  };
}

/**
 * Each line names what stands on each side of the aisle. Seats are skipped here because they are
 * added from `getCabinSeats`. Column letters need one unit per seat column, whereas another
 * fitting gets a single unit at the first column of its side.
 */
function buildFittingUnits({ lines }: Cabin) {
  return lines.flatMap((places, line) =>
    SEAT_LETTERS.flatMap((letters, side) => {
      const place = places[side];
      if (!place || place === 'seats') return [];
      if (place !== 'letters') return buildUnit(place, line, letters[0]);
      return letters.map(letter => ({ ...buildUnit(place, line, letter), text: letter }));
    }),
  );
}

function buildRowNumberUnits(seats: readonly CabinSeat[]) {
  // Keyed by row, the map keeps one entry per row however many seats the row has, so each number
  // is drawn once.
  const lines = new Map(seats.map(({ row, line }) => [row, line]));
  return [...lines].map(([row, line]) => ({
    ...buildUnit('letters', line, 'rowNumber'),
    text: String(row),
  }));
}

function buildSeatProperties({ isWindow, isExitRow }: CabinSeat) {
  const codes = [isWindow ? 'WINDOW' : 'AISLE', ...(isExitRow ? ['EXITROW'] : [])];
  return codes.map(code => ({ code, value: 'True' }));
}

function buildFeeGroups(segment: Segment, passengerKey: string, currencyCode: string) {
  const groups = ([1, 2, 3] as const).map(group => {
    const amount = getSeatPrice(segment, passengerKey, group);
    const charges = buildFeeCharges({ code: SEAT_FEE, detail: 'Seat', amount });
    const serviceCharges = charges.map(charge => buildChargeResponse(REST, currencyCode, charge));
    return [group, { group, fees: [{ code: SEAT_FEE, serviceCharges }] }];
  });
  return Object.fromEntries(groups);
}
