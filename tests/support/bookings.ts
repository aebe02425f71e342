import type {
  Booking,
  BookingJourney,
  BookingPassenger,
  BookingSegment,
  PassengerFee,
} from '../../src/model';

/** Complete records for unit tests, which add only what matters to them. */
export function makeBooking(parts: Partial<Booking> = {}): Booking {
  return {
    recordLocator: 'ABC123',
    comments: [],
    contacts: [],
    passengers: [],
    journeys: [],
    payments: [],
    ...parts,
  };
}

export function makeJourney(parts: Partial<BookingJourney> = {}): BookingJourney {
  return { segments: [], ...parts };
}

export function makeSegment(parts: Partial<BookingSegment> = {}): BookingSegment {
  return { legs: [], fares: [], passengerSegment: [], ...parts };
}

export function makePassenger(parts: Partial<BookingPassenger> = {}): BookingPassenger {
  return { fees: [], addresses: [], travelDocuments: [], ...parts };
}

export function makePassengerFee(parts: Partial<PassengerFee> = {}): PassengerFee {
  return { serviceCharges: [], ...parts };
}
