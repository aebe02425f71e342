import { BookingPaymentStatus } from '@/model/enumerations';
import { hasSameContacts, hasSamePassengers } from '@/model/bookings';
import type { Booking, BookingJourney } from '@/model/records';

import { getFallbackPaymentKey } from '../payment/paymentFacts';

/** Whether a flow has added, taken away and changed nothing. Live facts, such as who has boarded, do not count. */
export const hasSameContents = (one: Booking, other: Booking): boolean =>
  isSameExceptPayments(one, other) && isEqual(getPaymentFacts(one), getPaymentFacts(other));

/** The same, whatever was paid or given back. */
export const isSameExceptPayments = (one: Booking, other: Booking): boolean =>
  isSameExceptBilling(one, other) && hasSameContacts(one, other);

/** The same, whatever was paid, and whoever gets the bill. */
export const isSameExceptBilling = (one: Booking, other: Booking): boolean =>
  hasSamePassengers(one, other) &&
  isEqual(listExtras(one), listExtras(other)) &&
  hasSameFlights(one, other);

/** On the same fares, too: another one is a change of flight. */
export const hasSameFlights = (one: Booking, other: Booking): boolean =>
  serializeFlights(one) === serializeFlights(other);

export const serializeFlights = ({ journeys }: Booking): string =>
  JSON.stringify(journeys.map(getFareFacts));

const isEqual = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** A payment that is still pending shows in no balance. */
const getPaymentFacts = ({ breakdown, payments }: Booking) => [
  breakdown?.balanceDue,
  payments
    .filter(({ status }) => status !== BookingPaymentStatus.Declined)
    .map(getFallbackPaymentKey),
];

const listExtras = ({ journeys }: Booking) =>
  journeys.map(({ segments }) =>
    segments.map(({ passengerSegment }) =>
      passengerSegment.map(({ seats, ssrs }) => [
        seats.map(({ unitDesignator }) => unitDesignator),
        ssrs.map(({ ssrCode, count }) => [ssrCode, count]),
      ]),
    ),
  );

const getFareFacts = ({ journeyKey, segments }: BookingJourney) => [
  journeyKey,
  segments.map(({ fares }) =>
    fares.map(({ productClass, classOfService }) => [productClass, classOfService]),
  ),
];
