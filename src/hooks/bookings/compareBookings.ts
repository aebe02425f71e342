import { BookingPaymentStatus } from '@/model/enumerations';
import { hasSameContacts, hasSamePeople } from '@/model/questions';
import type { Booking, BookingJourney } from '@/model/records';

import { namePayment } from '../payment/paymentFacts';

/** Whether a flow has added, taken away and changed nothing. Live facts, such as who has boarded, do not count. */
export const hasSameContents = (one: Booking, other: Booking): boolean =>
  isSameButForPayments(one, other) && isEqual(describeMoney(one), describeMoney(other));

/** The same, whatever was paid or given back. */
export const isSameButForPayments = (one: Booking, other: Booking): boolean =>
  isSameButForBill(one, other) && hasSameContacts(one, other);

/** The same, whatever was paid, and whoever gets the bill. */
export const isSameButForBill = (one: Booking, other: Booking): boolean =>
  hasSamePeople(one, other) &&
  isEqual(describeExtras(one), describeExtras(other)) &&
  hasSameFlights(one, other);

/** On the same fares, too: another one is a change of flight. */
export const hasSameFlights = (one: Booking, other: Booking): boolean =>
  describeFlights(one) === describeFlights(other);

export const describeFlights = ({ journeys }: Booking): string =>
  JSON.stringify(journeys.map(describeFlight));

const isEqual = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** A payment that is still pending shows in no balance. */
const describeMoney = ({ breakdown, payments }: Booking) => [
  breakdown?.balanceDue,
  payments.filter(({ status }) => status !== BookingPaymentStatus.Declined).map(namePayment),
];

const describeExtras = ({ journeys }: Booking) =>
  journeys.map(({ segments }) =>
    segments.map(({ passengerSegment }) =>
      passengerSegment.map(({ seats, ssrs }) => [
        seats.map(({ unitDesignator }) => unitDesignator),
        ssrs.map(({ ssrCode, count }) => [ssrCode, count]),
      ]),
    ),
  );

const describeFlight = ({ journeyKey, segments }: BookingJourney) => [
  journeyKey,
  segments.map(({ fares }) =>
    fares.map(({ productClass, classOfService }) => [productClass, classOfService]),
  ),
];
