/*
 * Works out which seats of a flight are taken, and assigns free ones to passengers in a session's
 * booking. The taken seats are computed anew on each call from the flight's sold seats, the saved
 * bookings and the unsaved seats in live sessions, so a hold needs no record of its own and ends
 * when its session times out. Both ways of assigning consult that result first and then leave the
 * change to assignSeat, which touches only the session's copy. The session must have a booking in
 * state, or the call is refused.
 */
import { PRODUCTS } from '../data/prices';
import { Refusal } from '../refusals';
import type { Booking, Segment } from './booking';
import type { SeatAvailability } from './codes';
import { getJourney, getPassengerSegment } from './find';
import { getAircraft, getFlight } from './schedule';
import { assignSeat, type CabinSeat, getCabinSeats } from './seats';
import { bookingInState, isTimedOut } from './session';
import type { Session, World } from './world';

interface SaleOptions {
  waiveFee?: boolean;
}

/** The taken seats of a flight, and who has them from this session's point of view. */
export function getTakenSeats(
  world: World,
  session: Session,
  flightKey: string,
): Map<string, SeatAvailability> {
  const inState = bookingInState(session);
  // The three passes below run from weakest to strongest claim, since a later set overwrites an
  // earlier one. A seat on the sold list that this booking has saved thus ends as ReservedForPnr.
  const holders = new Map<string, SeatAvailability>();
  const { soldSeats } = getFlight(world.schedule, flightKey);
  for (const seat of getCabinSeats(getAircraft(flightKey))) {
    const isSold = isAlwaysSold(seat) || soldSeats.includes(seat.designator);
    if (isSold) holders.set(seat.designator, 'Reserved');
  }
  for (const booking of world.bookings.values()) {
    // Compared by record locator, because the session holds a clone and not the saved object
    // itself.
    const holder = booking.recordLocator === inState.recordLocator ? 'ReservedForPnr' : 'Reserved';
    for (const { designator } of getBookedSeats(booking, flightKey))
      holders.set(designator, holder);
  }
  for (const other of world.sessions.values()) {
    // An expired session can still be in the map, since it is removed only when its token is used
    // again.
    if (!other.booking || isTimedOut(other, world.clock.now())) continue;
    const holder = other === session ? 'HeldForThisSession' : 'HeldForAnotherSession';
    for (const { designator, isSaved } of getBookedSeats(other.booking, flightKey)) {
      // A retrieved booking also contains its saved seats, which the previous pass has covered.
      // Without this check, merely opening a booking would turn them into holds.
      if (!isSaved) holders.set(designator, holder);
    }
  }
  return holders;
}

/** Assigns the seat to the passenger. Refuses if the seat is taken. */
export function sellSeat(
  world: World,
  session: Session,
  segment: Segment,
  passengerKey: string,
  designator: string,
  options?: SaleOptions,
): void {
  // The check outside the booking lets this booking's own seats through, so companions are
  // compared here. The passenger's own seat is exempt and can be chosen again.
  const isTakenByCompanion = segment.passengers.some(
    it => it.seat?.designator === designator && it.passengerKey !== passengerKey,
  );
  if (
    isTakenByCompanion ||
    isSeatTakenOutsideBooking(world, session, segment.flightKey, designator)
  ) {
    throw new Refusal(409, 'nsk:Seat:NotAvailable');
  }
  assignSeat(bookingInState(session), segment, passengerKey, designator, options);
}

/** Whether another booking has the seat, or another session holds it. */
export function isSeatTakenOutsideBooking(
  world: World,
  session: Session,
  flightKey: string,
  designator: string,
): boolean {
  const holder = getTakenSeats(world, session, flightKey).get(designator);
  return holder === 'Reserved' || holder === 'HeldForAnotherSession';
}

/** On each flight of the journey, assigns seats to the passengers who have none yet, near each other and not in exit rows. */
export function assignSeatsTogether(
  world: World,
  session: Session,
  journeyKey: string,
  passengerKeys: readonly string[],
  options?: SaleOptions,
): void {
  const booking = bookingInState(session);
  for (const segment of getJourney(booking, journeyKey).segments) {
    const unseatedKeys = passengerKeys.filter(key => !getPassengerSegment(segment, key).seat);
    const seats = getCabinSeats(getAircraft(segment.flightKey));
    // An aircraft without a seat map is skipped, so the journey's other flights still get seats.
    if (unseatedKeys.length === 0 || seats.length === 0) continue;

    // Read once per flight. Seats assigned below are missing from it, but each passenger takes a
    // different index of the free list.
    const holders = getTakenSeats(world, session, segment.flightKey);
    const group = PRODUCTS[segment.fares[0]?.productClass ?? '']?.includesSeats === 3 ? 3 : 1;
    const free = seats.filter(
      seat => seat.group === group && !seat.isExitRow && !holders.has(seat.designator),
    );
    const companion = segment.passengers.find(({ seat }) => seat)?.seat?.designator;
    // The target is a seated companion's row, or else the first row with enough free seats. For
    // two passengers, with one free seat in row 5 and three in row 6, it is 6. If no row has
    // enough, 0 makes the sort start at the front.
    const row =
      seats.find(({ designator }) => designator === companion)?.row ??
      free.find(seat => free.filter(it => it.row === seat.row).length >= unseatedKeys.length)
        ?.row ??
      0;
    // The sort is stable, so seats of one row stay side by side and the front row wins a tie:
    // around row 12 the order is 12, 11, 13.
    free.sort((a, b) => Math.abs(a.row - row) - Math.abs(b.row - row));
    unseatedKeys.forEach((passengerKey, index) => {
      const seat = free[index];
      if (!seat) throw new Refusal(409, 'nsk:Seat:NoneLeft');
      assignSeat(booking, segment, passengerKey, seat.designator, options);
    });
  }
}

function getBookedSeats({ journeys }: Booking, flightKey: string) {
  return journeys
    .flatMap(({ segments }) => segments)
    .filter(segment => segment.flightKey === flightKey)
    .flatMap(({ passengers }) => passengers)
    .flatMap(({ seat }) => seat ?? []);
}

/** Some seats are always sold. They are the same on every flight, so that tests know which seats are free. */
function isAlwaysSold({ row, letter }: CabinSeat): boolean {
  // Row 7 gives 14 to 17 for A to D, with remainders 0, 1, 2 and 3, so 7A and 7B are sold while 7C
  // and 7D are free. The pattern repeats every seven rows.
  return (row * 2 + 'ABCD'.indexOf(letter)) % 7 < 2;
}
