/** @jest-environment node */
import { createWorld } from '../createWorld';
import { requireFound } from './find';
import { assignSeatsTogether, getTakenSeats, sellSeat } from './seating';
import { bookingInState, commitBooking, openSession, retrieveBooking } from './session';
import { MINUTE } from './time';
import type { Session, World } from './world';

/** Opens a session with a booking of two passengers who have no seats yet. */
function openWithBooking(world: World): Session {
  const session = openSession(world, null);
  // The session works on its own clone of the booking, so a seat chosen in one session reaches the
  // other only through the taken seats.
  retrieveBooking(session, requireFound(world.bookings.get('DOUBLE'), 'Booking'));
  return session;
}

/**
 * Reads from the session's own copy, because sellSeat changes the segment it is given in place.
 */
function getFirstJourney(session: Session) {
  const [journey] = bookingInState(session).journeys;
  const [segment] = journey?.segments ?? [];
  if (!journey || !segment) throw new Error('The story DOUBLE is gone');
  return { journey, segment };
}

test('a seat is held for the session that chose it first, until that session times out', () => {
  const world = createWorld();
  const choose = (session: Session) =>
    sellSeat(world, session, getFirstJourney(session).segment, 'P-1', '12A');
  const holderFor = (session: Session) =>
    getTakenSeats(world, session, getFirstJourney(session).segment.flightKey).get('12A');

  const [first, second] = [openWithBooking(world), openWithBooking(world)];
  choose(first);
  expect(holderFor(first)).toBe('HeldForThisSession');
  expect(holderFor(second)).toBe('HeldForAnotherSession');
  expect(() => choose(second)).toThrow('Seat:NotAvailable');

  // Exactly 20 minutes is enough, because isTimedOut compares with >=. Both earlier sessions
  // expire, and the hold on 12A lapses with them.
  world.clock.set(new Date(world.clock.now().getTime() + 20 * MINUTE));
  const later = openWithBooking(world);
  choose(later);
  // The commit marks the seat as saved, so it stops counting as a hold and the saved booking with
  // the same record locator decides the status.
  commitBooking(world, later);
  expect(holderFor(later)).toBe('ReservedForPnr');
});

test('seats that are assigned together are in one row, and not held by another session', () => {
  const world = createWorld();
  // The first session gets its seats before the second looks for free ones. The callback wraps its
  // list in an array because flatMap removes one level.
  const seats = [openWithBooking(world), openWithBooking(world)].flatMap(session => {
    const { journey, segment } = getFirstJourney(session);
    assignSeatsTogether(world, session, journey.journeyKey, ['P-1', 'P-2'], { waiveFee: true });
    return [segment.passengers.map(({ seat }) => seat?.designator ?? '')];
  });
  for (const companions of seats) {
    // parseInt stops at the letter, so 12A and 12B both give 12.
    expect(new Set(companions.map(seat => parseInt(seat, 10))).size).toBe(1);
  }
  expect(new Set(seats.flat()).size).toBe(4);
});
