/** @jest-environment node */
import { createWorld } from '../createWorld';
import { getBalance } from './amounts';
import type { Booking } from './booking';
import { checkIn } from './checkIn';
import { addPayment } from './payments';
import { assignSeat } from './seats';
import {
  bookingInState,
  changeWithoutCommit,
  commitBooking,
  openSession,
  retrieveBooking,
} from './session';
import type { World } from './world';

const CARD = { methodCode: 'VI', type: 'ExternalAccount', status: 'Approved' } as const;

/**
 * Looks the booking up on each call, because a commit puts a new object in the map. A reference
 * from before the commit would show the old state.
 */
function getCommittedBooking({ bookings }: World): Booking {
  const booking = bookings.get('ONTIME');
  if (!booking) throw new Error('The story ONTIME is gone');
  return booking;
}

function openWithBooking(world: World) {
  const session = openSession(world, null);
  retrieveBooking(session, getCommittedBooking(world));
  return session;
}

function chooseSeat(booking: Booking, designator: string) {
  for (const segment of booking.journeys.flatMap(({ segments }) => segments)) {
    assignSeat(booking, segment, 'P-1', designator);
  }
}

/**
 * Gives null for a passenger without a seat but undefined if the journey or passenger is missing,
 * so toBeNull also catches a missing one.
 */
const getFirstSeat = (booking: Booking) => booking.journeys[0]?.segments[0]?.passengers[0]?.seat;

test('only the session has a change until it is committed, and retrieving the booking first loses it', () => {
  const world = createWorld();
  const session = openWithBooking(world);

  chooseSeat(bookingInState(session), '12A');
  expect(getFirstSeat(bookingInState(session))).toEqual({ designator: '12A', isSaved: false });
  expect(getBalance(bookingInState(session)).balanceDue).toBe(15.82);
  expect(getFirstSeat(getCommittedBooking(world))).toBeNull();

  // Replaces the session's copy with a fresh clone, which discards the seat and its fee together.
  retrieveBooking(session, getCommittedBooking(world));
  expect(getFirstSeat(bookingInState(session))).toBeNull();
  expect(getBalance(bookingInState(session)).balanceDue).toBe(0);

  chooseSeat(bookingInState(session), '7C');
  commitBooking(world, session);
  expect(getFirstSeat(getCommittedBooking(world))).toEqual({ designator: '7C', isSaved: true });

  // The commit stored a clone, so this later change to the session's copy can't reach the saved
  // booking.
  chooseSeat(bookingInState(session), '7D');
  expect(getFirstSeat(getCommittedBooking(world))).toEqual({ designator: '7C', isSaved: true });
});

test('a commit is refused if another session has committed meanwhile, or if the session has no booking', () => {
  const world = createWorld();
  const [first, second] = [openWithBooking(world), openWithBooking(world)];

  // Nothing has changed in this booking, but the commit still replaces the saved object. The
  // second session remembers the old object, and that difference alone gets it refused.
  commitBooking(world, first);
  expect(() => commitBooking(world, second)).toThrow('ConcurrentChanges');

  retrieveBooking(second, getCommittedBooking(world));
  commitBooking(world, second);
  expect(() => commitBooking(world, openSession(world, null))).toThrow('NotInState');
});

test('a commit that allows concurrent changes replaces those of another session, but keeps its payments', () => {
  const world = createWorld();
  const openAndPay = (amount: number) => {
    const session = openWithBooking(world);
    addPayment(bookingInState(session), world.clock.now(), { ...CARD, amount });
    return session;
  };
  // Committed before the next two sessions open, so both know the payment of 5 as an earlier one
  // and the merge doesn't add it twice.
  commitBooking(world, openAndPay(5));
  const [own, other] = [openAndPay(20), openAndPay(15.82)];
  chooseSeat(bookingInState(other), '12A');
  commitBooking(world, other);

  chooseSeat(bookingInState(own), '15C');
  // Takes out the payment in front of the 5. The other session's commit still contains it, but the
  // merge drops it because it was there at retrieval and is now gone from one side.
  bookingInState(own).payments.shift(); // removed, like a returned voucher
  commitBooking(world, own, { allowsConcurrentChanges: true });
  // The session's own remaining payments come first, 5 and 20, followed by the 15.82 that only the
  // other session added.
  expect(getCommittedBooking(world).payments.map(({ amount }) => amount)).toEqual([5, 20, 15.82]);
  expect(getFirstSeat(getCommittedBooking(world))?.designator).toBe('15C');
  // Needs no option this time, because the previous commit made its result the session's known
  // saved booking.
  commitBooking(world, own);
});

test('a check-in is saved at once, and other changes stay unsaved', () => {
  const world = createWorld();
  const [session, other] = [openWithBooking(world), openWithBooking(world)];
  chooseSeat(bookingInState(session), '12A');

  // The callback runs twice, on a clone of the saved booking and on the session's copy, so it must
  // work on the booking it is passed.
  changeWithoutCommit(world, session, booking => {
    checkIn(booking, booking.journeys[0]?.journeyKey ?? '', ['P-1']);
  });

  const passenger = getCommittedBooking(world).journeys[0]?.segments[0]?.passengers[0];
  expect(passenger).toMatchObject({ liftStatus: 'CheckedIn', seat: null });
  // The check-in replaced the saved object, which counts as a concurrent change for the other
  // session.
  expect(() => commitBooking(world, other)).toThrow('ConcurrentChanges');
  // Accepted, because the check-in also moved this session's reference to the new saved object.
  commitBooking(world, session);
  expect(passenger?.liftStatus).toBe('CheckedIn');
  expect(getFirstSeat(getCommittedBooking(world))?.designator).toBe('12A');
});
