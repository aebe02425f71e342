import { bookingJourneySchema } from './bookingJourneyResponse';
import { bookingPassengerSchema } from './bookingPassengerResponse';
import {
  type Accepted,
  list,
  map,
  nullable,
  number,
  object,
  optional,
  sparse,
  text,
} from './format';

const breakdown = object({
  balanceDue: number,
  pointsBalanceDue: number,
  authorizedBalanceDue: nullable(number),
  totalPoints: number,
  journeys: nullable(map(object({ totalPoints: number }))),
});

const contact = object({
  contactTypeCode: nullable(text),
  customerNumber: nullable(text),
  emailAddress: nullable(text),
  name: optional(sparse({ first: text, last: text })),
  phoneNumbers: nullable(list(sparse({ type: number, number: text }))),
});

const payment = object({
  paymentKey: nullable(text),
  code: nullable(text),
  accountId: nullable(number),
  createdDate: nullable(text),
  status: nullable(number),
  type: nullable(number),
  details: object({
    accountNumberId: number,
    parentPaymentId: nullable(number),
    accountName: nullable(text),
    accountNumber: nullable(text),
    expirationDate: nullable(text),
    text: nullable(text),
    installments: number,
    binRange: number,
  }),
  amounts: object({
    amount: number,
    currencyCode: nullable(text),
    collected: number,
    collectedCurrencyCode: nullable(text),
    quoted: number,
    quotedCurrencyCode: nullable(text),
  }),
});

export const bookingSchema = object({
  data: object({
    recordLocator: text,
    currencyCode: nullable(text),
    bookingKey: text,
    info: object({ expirationDate: text, bookedDate: nullable(text) }),
    breakdown,
    comments: nullable(list(sparse({ text }))),
    contacts: nullable(map(contact)),
    passengers: nullable(map(bookingPassengerSchema)),
    journeys: nullable(list(bookingJourneySchema)),
    locators: object({
      recordLocators: list(sparse({ recordCode: text, owningSystemCode: text })),
    }),
    payments: nullable(list(payment)),
  }),
});

export interface BookingResponse extends Accepted<typeof bookingSchema> {}
