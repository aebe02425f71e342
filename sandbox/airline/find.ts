import { Refusal } from '../refusals';
import type { Booking, Journey, Passenger, PassengerSegment, Segment } from './booking';
import type { World } from './world';

/**
 * As committed, for whoever knows the last name of a passenger or a contact, or both names of a passenger; nothing for
 * strangers.
 */
export function findBooking(
  { bookings }: World,
  recordLocator: string,
  lastName: string,
  firstName?: string | null,
): Booking | undefined {
  const booking = bookings.get(recordLocator.toUpperCase());
  const isSameName = (a: string | undefined, b: string) =>
    a?.toLowerCase() === b.trim().toLowerCase();
  const people = booking ? [...booking.passengers, ...(firstName ? [] : booking.contacts)] : [];
  const isKnown = people.some(
    ({ name }) =>
      isSameName(name.last, lastName) && (!firstName || isSameName(name.first, firstName)),
  );
  return isKnown ? booking : undefined;
}

export function getPassenger(booking: Booking, passengerKey: string): Passenger {
  return requireFound(
    booking.passengers.find(it => it.passengerKey === passengerKey),
    'Passenger',
  );
}

export function getJourney(booking: Booking, journeyKey: string): Journey {
  return requireFound(
    booking.journeys.find(it => it.journeyKey === journeyKey),
    'Journey',
  );
}

export function getPassengerSegment(segment: Segment, passengerKey: string): PassengerSegment {
  return requireFound(
    segment.passengers.find(it => it.passengerKey === passengerKey),
    'Passenger',
  );
}

/** What the path or the body names is in the booking, or the request is refused. */
export function requireFound<T>(thing: T | undefined, kind: string): T {
  if (thing === undefined) throw new Refusal(404, `nsk:${kind}:NotFound`);
  return thing;
}
