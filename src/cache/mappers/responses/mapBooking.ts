/*
 * Builds the same booking record from two kinds of answer, the session's booking and a graph
 * query. Both exported functions delegate to `mapBooking`, which maps contacts and payments here
 * and leaves passengers and journeys to their own mappers. They differ in what they demand and
 * add: the session's booking must have a balance and gets timestamps, while a graph answer may be
 * partial and gets none.
 */
import { BookingPaymentStatus, BookingPaymentType, PhoneNumberType } from '@/model/enumerations';
import type { Booking, BookingContact, BookingPayment } from '@/model/records';
import type { BookingResponse } from '@/model/responses';
import { mapIfDefined } from '@/model/utilities';
import { normalizePhoneNumber } from '@/model/validation';
import { clock } from '@/platform/clock';

import {
  type BookingSource,
  type ContactSource,
  findEnumNumber,
  mapByKey,
  type PaymentSource,
  valuesOf,
} from './bookingSource';
import { mapJourney } from './mapBookingJourney';
import { mapPassenger } from './mapBookingPassenger';
import { itemsOf, pick } from './sparseResponses';

export function mapBookingResponseToMemory({ data }: BookingResponse): Booking {
  // No schema has checked the response with the session's booking. Without a balance, the booking would count as paid.
  if (typeof data.breakdown?.balanceDue !== 'number') throw new Error('The booking has no balance');
  // A single reading of the clock, so both timestamps of the booking are equal.
  const now = clock.now().getTime();
  return { ...mapBooking(data), retrievedAt: now, timetableReadAt: now };
}

/** Fields that the query does not select are undefined, empty or 0 in the record. */
export function mapBookingGraphResponseToMemory(booking: BookingSource): Booking {
  // No balance is required here, since a query may leave it out, and neither timestamp is set. A
  // caller that needs `timetableReadAt` has to add it.
  return mapBooking(booking);
}

/**
 * `valuesOf` reads collections such as the passengers, whose entries a graph answer wraps in `{
 * value }`, and `itemsOf` reads plain lists. The mappers are handed straight to `map`, which also
 * passes an index, so an optional second parameter on one of them would receive that index.
 */
function mapBooking(booking: BookingSource): Booking {
  const { breakdown } = booking;
  return {
    ...pick(booking, 'recordLocator', 'currencyCode', 'bookingKey'),
    info: pick(booking.info, 'expirationDate', 'bookedDate'),
    breakdown: {
      ...pick(breakdown, 'balanceDue', 'pointsBalanceDue', 'authorizedBalanceDue'),
      totalPoints: breakdown?.totalPoints ?? 0,
      journeys: mapByKey(breakdown?.journeys, journey => pick(journey, 'totalPoints')),
    },
    comments: itemsOf(booking.comments).map(comment => pick(comment, 'text')),
    contacts: valuesOf(booking.contacts).map(mapContact),
    passengers: valuesOf(booking.passengers).map(mapPassenger),
    journeys: itemsOf(booking.journeys).map(mapJourney),
    payments: itemsOf(booking.payments).map(mapPayment),
    locators: {
      recordLocators: itemsOf(booking.locators?.recordLocators).map(locator =>
        pick(locator, 'recordCode', 'owningSystemCode'),
      ),
    },
  };
}

/**
 * A number is normalized only if there is one. The entry stays in the list without it, so the list
 * keeps its length and order.
 */
function mapContact(contact: ContactSource): BookingContact {
  return {
    ...pick(contact, 'contactTypeCode', 'customerNumber', 'emailAddress'),
    name: pick(contact.name, 'first', 'last'),
    phoneNumbers: itemsOf(contact.phoneNumbers).map(({ type, number }) => ({
      type: findEnumNumber(PhoneNumberType, type),
      number: mapIfDefined(number, normalizePhoneNumber),
    })),
  };
}

/**
 * Numbers that are missing from the details or amounts become 0, while missing codes and texts get
 * no such default. With amounts of { amount: 50 }, the record has 50 as amount and 0 as both
 * collected and quoted, so a 0 here can also mean that nothing was sent.
 */
function mapPayment({ details, amounts, ...payment }: PaymentSource): BookingPayment {
  return {
    ...pick(payment, 'code', 'accountId', 'createdDate'),
    paymentKey: payment.paymentKey || undefined, // otherwise, payments with empty keys would count as one
    status: findEnumNumber(BookingPaymentStatus, payment.status),
    type: findEnumNumber(BookingPaymentType, payment.type),
    detail: {
      ...pick(details, 'parentPaymentId', 'accountName', 'accountNumber', 'expirationDate', 'text'),
      accountNumberId: details?.accountNumberId ?? 0,
      installments: details?.installments ?? 0,
      binRange: details?.binRange ?? 0,
    },
    amount: {
      ...pick(amounts, 'currencyCode', 'collectedCurrencyCode', 'quotedCurrencyCode'),
      amount: amounts?.amount ?? 0,
      collected: amounts?.collected ?? 0,
      quoted: amounts?.quoted ?? 0,
    },
  };
}
