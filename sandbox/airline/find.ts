import { Refusal } from '../refusals';
import type { Booking, Journey, Passenger, PassengerSegment, Segment } from './booking';

export function findPassenger(booking: Booking, passengerKey: string): Passenger {
  return found(
    booking.passengers.find(it => it.passengerKey === passengerKey),
    'Passenger',
  );
}

export function findJourney(booking: Booking, journeyKey: string): Journey {
  return found(
    booking.journeys.find(it => it.journeyKey === journeyKey),
    'Journey',
  );
}

export function findPassengerSegment(segment: Segment, passengerKey: string): PassengerSegment {
  return found(
    segment.passengers.find(it => it.passengerKey === passengerKey),
    'Passenger',
  );
}

/** What the path or the body names is in the booking, or the request is refused. */
export function found<T>(thing: T | undefined, kind: string): T {
  if (thing === undefined) throw new Refusal(404, `nsk:${kind}:NotFound`);
  return thing;
}
