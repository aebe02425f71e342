import { Refusal } from '../refusals';
import type { Booking, Payment } from './booking';
import { createKey } from './keys';
import type { Member } from './member';
import { MINUTE } from './time';
import type { Session, World } from './world';

export const IDLE_TIMEOUT_MINUTES = 20;
const TOKEN_TIMED_OUT = 440;

export function openSession(world: World, member: Member | null): Session {
  const session: Session = {
    token: createKey('token'),
    member,
    actingRole: 'MANO',
    lastUsed: world.clock.now(),
    booking: null,
    savedBooking: null,
    paidAt: null,
    isNextCommitRefused: false,
  };
  world.sessions.set(session.token, session);
  return session;
}

/**
 * The session of a token. Unknown tokens, such as those from before a restart or reset, are refused as timed out, so that the app
 * gets a new one.
 */
export function resumeSession(world: World, token: string): Session {
  const now = world.clock.now();
  const session = world.sessions.get(token);
  if (!session || isTimedOut(session, now)) {
    world.sessions.delete(token);
    throw new Refusal(TOKEN_TIMED_OUT, 'nsk:Token:TimedOut', 'Authentication');
  }
  session.lastUsed = now;
  return session;
}

export function isTimedOut({ lastUsed }: Session, now: Date): boolean {
  return now.getTime() - lastUsed.getTime() >= IDLE_TIMEOUT_MINUTES * MINUTE;
}

export function bookingInState({ booking }: Session): Booking {
  if (!booking) throw new Refusal(404, 'nsk:Booking:NotInState');
  return booking;
}

/** Loads a copy of the saved booking into the session. Unsaved changes are lost. */
export function retrieveBooking(session: Session, committed: Booking): Booking {
  session.savedBooking = committed;
  session.booking = structuredClone(committed);
  return session.booking;
}

/**
 * Saves the session's booking. If the saved booking has changed since it was retrieved, this is refused. With
 * `allowsConcurrentChanges`, the session's booking replaces those changes instead, except for payments.
 */
export function commitBooking(
  world: World,
  session: Session,
  { allowsConcurrentChanges = false } = {},
): void {
  const booking = bookingInState(session);
  if (session.isNextCommitRefused) {
    session.isNextCommitRefused = false;
    throw new Refusal(400, 'nsk:Booking:CommitRefused');
  }
  const committed = world.bookings.get(booking.recordLocator);
  if (committed && committed !== session.savedBooking) {
    if (!allowsConcurrentChanges) throw new Refusal(409, 'nsk:Booking:ConcurrentChanges');
    const earlier = session.savedBooking?.payments ?? [];
    booking.payments = mergePayments(earlier, booking.payments, committed.payments);
  }
  markAsSaved(booking);
  session.savedBooking = structuredClone(booking);
  world.bookings.set(booking.recordLocator, session.savedBooking);
}

/** Keeps payments that were added in this session or in another one, and drops payments that were removed in one of them. */
function mergePayments(earlier: Payment[], own: Payment[], others: Payment[]): Payment[] {
  const isIn = (payments: Payment[], { paymentKey }: Payment) =>
    payments.some(it => it.paymentKey === paymentKey);
  return [
    ...own.filter(payment => isIn(others, payment) || !isIn(earlier, payment)),
    ...others.filter(payment => !isIn(earlier, payment)),
  ];
}

/**
 * Applies a change that is saved without a commit, such as a check-in, to the saved booking and to the session's booking. Other
 * changes in the session stay unsaved.
 */
export function changeWithoutCommit(
  world: World,
  session: Session,
  change: (booking: Booking) => void,
): void {
  const copy = bookingInState(session);
  const committed = world.bookings.get(copy.recordLocator);
  if (committed) {
    const changed = structuredClone(committed);
    change(changed);
    world.bookings.set(copy.recordLocator, changed);
    if (session.savedBooking === committed) session.savedBooking = changed;
  }
  change(copy);
}

export function markAsSaved(booking: Booking): void {
  for (const passenger of booking.passengers) {
    for (const fee of [...passenger.fees, ...(passenger.infant?.fees ?? [])]) fee.isSaved = true;
  }
  for (const segment of booking.journeys.flatMap(({ segments }) => segments)) {
    segment.isSaved = true;
    for (const { seat, ssrs } of segment.passengers) {
      if (seat) seat.isSaved = true;
      for (const ssr of ssrs) ssr.isSaved = true;
    }
  }
}
