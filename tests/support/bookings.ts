import {
  BookingPaymentStatus,
  BookingPaymentType,
  type LiftStatus,
} from '../../src/model/enumerations';
import type {
  Booking,
  BookingJourney,
  BookingPassenger,
  BookingPayment,
  BookingSegment,
  BookingSegmentPassengerSegment,
  PassengerFee,
  TimeZone,
  UserTrip,
} from '../../src/model/records';

/** The functions in this file make complete records for unit tests, which add only the fields that matter to them. */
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

export function makePassengerSegment(
  parts: Partial<BookingSegmentPassengerSegment> = {},
): BookingSegmentPassengerSegment {
  return { ssrs: [], seats: [], hasInfant: false, ...parts };
}

/** A payment by card, or by voucher if its code is "VO". */
export function makePayment(
  paymentKey: string,
  amount: number,
  status = BookingPaymentStatus.Approved,
  code = 'MC',
): BookingPayment {
  const isVoucher = code === 'VO';
  return {
    paymentKey,
    code,
    status,
    type: isVoucher ? BookingPaymentType.Voucher : BookingPaymentType.ExternalAccount,
    detail: { accountNumberId: 0, installments: 1, binRange: 0, accountNumber: '8000067890' },
    amount: { amount, currencyCode: 'CAD', collected: amount, quoted: amount },
  };
}

/** A journey with one flight from Toronto, and the status of each passenger on it. */
export function makeBoardingJourney(
  passengers: readonly BookingPassenger[],
  liftStatuses: readonly LiftStatus[],
  flight: Partial<BookingSegment>,
): BookingJourney {
  const passengerSegment = passengers.map(({ passengerKey }, index) =>
    makePassengerSegment({ passengerKey, liftStatus: liftStatuses[index] }),
  );
  return makeJourney({
    journeyKey: 'key',
    designator: { origin: 'YYZ' },
    segments: [makeSegment({ ...flight, passengerSegment })],
  });
}

/** A time zone without daylight saving time, this many minutes ahead of UTC. */
export const makeTimeZone = (standardVariation: number): TimeZone => ({
  timeZoneCode: '',
  standardVariation,
  timeZoneVariations: [],
});

/** A trip at noon UTC, which is 8 o'clock in Toronto. */
export function makeTrip(parts: Partial<UserTrip> = {}): UserTrip {
  const { journey = makeJourney() } = parts;
  return {
    origin: 'YYZ',
    destination: 'YUL',
    departure: '2030-05-02T08:00:00',
    arrival: '2030-05-02T09:10:00',
    utcDeparture: new Date('2030-05-02T12:00:00Z'),
    utcArrival: new Date('2030-05-02T13:10:00Z'),
    lastDeparture: new Date('2030-05-02T12:00:00Z'),
    journeyKey: 'key',
    legKeys: [],
    booking: makeBooking({ journeys: [journey] }),
    journey,
    connectedJourneys: [journey],
    ...parts,
  };
}
