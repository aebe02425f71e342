import { Refusal } from '../refusals';
import type { Booking, Journey, Passenger, PassengerSegment, Segment } from './booking';
import type { World } from './world';

/**
 * The saved booking with this record locator. Undefined if no passenger or contact has this last name. If a first name is given,
 * a passenger must have both names.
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

/** Refuses the request if something that it refers to does not exist. */
export function requireFound<T>(thing: T | undefined, kind: string): T {
  if (thing === undefined) throw new Refusal(404, `nsk:${kind}:NotFound`);
  return thing;
}
