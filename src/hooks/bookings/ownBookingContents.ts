import { BookingPaymentStatus } from '@/model/enumerations';
import type { Booking } from '@/model/records';

/** What a flow can add, take away or change. Live facts, such as who has boarded, are no part of it. */
export function describeContents(booking: Booking): string {
  const { recordLocator, breakdown, contacts, journeys, passengers } = booking;
  const people = passengers.map(passenger => [
    passenger.passengerKey,
    passenger.name,
    passenger.customerNumber,
    passenger.info,
    passenger.infant,
    passenger.addresses,
    passenger.travelDocuments,
  ]);
  const flights = journeys.map(({ journeyKey, segments }) => [
    journeyKey,
    segments.flatMap(({ passengerSegment }) =>
      passengerSegment.map(({ seats, ssrs }) => [
        seats.map(({ unitDesignator }) => unitDesignator),
        ssrs.map(({ ssrCode, count }) => [ssrCode, count]),
      ]),
    ),
  ]);
  // A payment that is still pending shows in no balance.
  const money = [breakdown?.balanceDue, listPayments(booking)];
  return JSON.stringify([recordLocator, money, contacts, people, flights]);
}

/** The keys of all payments and refunds that have moved money, or still may. */
export function listPayments({ payments }: Booking): (string | undefined)[] {
  return payments
    .filter(({ status }) => status !== BookingPaymentStatus.Declined)
    .map(({ paymentKey }) => paymentKey);
}
