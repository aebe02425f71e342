import { BookingPaymentStatus } from '@/model/enumerations';
import type { Booking, BookingJourney } from '@/model/records';

/** What a flow can add, take away or change. Live facts, such as who has boarded, are no part of it. */
export function describeContents(booking: Booking): string {
  // A payment that is still pending shows in no balance.
  const money = [booking.breakdown?.balanceDue, listPayments(booking)];
  return JSON.stringify([money, booking.contacts, describeTrip(booking)]);
}

/** Whether two readings of a booking differ at most by what was paid or given back. */
export const isSameButForPayments = (one: Booking, other: Booking): boolean =>
  isSameButForMoney(one, other) && JSON.stringify(one.contacts) === JSON.stringify(other.contacts);

/** Whether they differ at most by payments and by the contact, who gets the bill. */
export const isSameButForMoney = (one: Booking, other: Booking): boolean =>
  JSON.stringify(describeTrip(one)) === JSON.stringify(describeTrip(other));

/** On the same fares, too: another one is a change of flight. */
export const hasSameFlights = (one: Booking, other: Booking): boolean =>
  JSON.stringify(one.journeys.map(describeFlight)) ===
  JSON.stringify(other.journeys.map(describeFlight));

const describeFlight = ({ journeyKey, segments }: BookingJourney) => [
  journeyKey,
  segments.map(({ fares }) =>
    fares.map(({ productClass, classOfService }) => [productClass, classOfService]),
  ),
];

const describePeople = ({ recordLocator, passengers }: Booking) => [
  recordLocator,
  passengers.map(passenger => [
    passenger.passengerKey,
    passenger.name,
    passenger.customerNumber,
    passenger.info,
    passenger.infant,
    passenger.addresses,
    passenger.travelDocuments,
  ]),
];

function describeTrip(booking: Booking) {
  const flights = booking.journeys.map(journey => [
    describeFlight(journey),
    journey.segments.map(({ passengerSegment }) =>
      passengerSegment.map(({ seats, ssrs }) => [
        seats.map(({ unitDesignator }) => unitDesignator),
        ssrs.map(({ ssrCode, count }) => [ssrCode, count]),
      ]),
    ),
  ]);
  return [describePeople(booking), flights];
}

/** The keys of all payments and refunds that have moved money, or still may. */
export function listPayments({ payments }: Booking): (string | undefined)[] {
  return payments
    .filter(({ status }) => status !== BookingPaymentStatus.Declined)
    .map(({ paymentKey }) => paymentKey);
}
