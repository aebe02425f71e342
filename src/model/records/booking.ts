import { bookingJourney } from './bookingJourney';
import { bookingPassenger } from './bookingPassenger';
import { bookingPayment } from './bookingPayment';
import {
  CachePropertyType as Type,
  dictionaryOf,
  listOf,
  optional,
  record,
  type RecordOf,
} from './record';

const bookingBreakdownJourney = record('BookingBreakdownJourney', {
  totalPoints: Type.OptionalDouble,
});
export interface BookingBreakdownJourney extends RecordOf<typeof bookingBreakdownJourney> {}

const bookingBreakdown = record('BookingBreakdown', {
  balanceDue: Type.OptionalDouble,
  pointsBalanceDue: Type.OptionalDouble,
  authorizedBalanceDue: Type.OptionalDouble,
  /** Anything but 0 marks a booking that was paid with loyalty points. */
  totalPoints: { type: Type.Double, default: 0 },
  /** By journey key. */
  journeys: dictionaryOf(bookingBreakdownJourney),
});
export interface BookingBreakdown extends RecordOf<typeof bookingBreakdown> {}

const bookingRetrieveInfo = record('BookingRetrieveInfo', {
  expirationDate: Type.OptionalString,
  bookedDate: Type.OptionalString,
});
export interface BookingRetrieveInfo extends RecordOf<typeof bookingRetrieveInfo> {}

const bookingComment = record('BookingComment', {
  text: Type.OptionalString,
});
export interface BookingComment extends RecordOf<typeof bookingComment> {}

const bookingContactName = record('BookingContactName', {
  first: Type.OptionalString,
  last: Type.OptionalString,
});
export interface BookingContactName extends RecordOf<typeof bookingContactName> {}

const bookingContactPhoneNumber = record('BookingContactPhoneNumber', {
  /** A `PhoneNumberType`. */
  type: Type.OptionalInt,
  number: Type.OptionalString,
});
const bookingContact = record('BookingContact', {
  /** `EMERGENCY_TYPE_CODE`, or any other. */
  contactTypeCode: Type.OptionalString,
  customerNumber: Type.OptionalString,
  emailAddress: Type.OptionalString,
  name: optional(bookingContactName),
  phoneNumbers: listOf(bookingContactPhoneNumber),
});
export interface BookingContact extends RecordOf<typeof bookingContact> {}

/** The booking's name in another carrier's system. */
const recordLocator = record('RecordLocator', {
  recordCode: Type.OptionalString,
  owningSystemCode: Type.OptionalString,
});
const bookingRecordLocator = record('BookingRecordLocator', {
  recordLocators: listOf(recordLocator),
});
export interface BookingRecordLocator extends RecordOf<typeof bookingRecordLocator> {}

export const booking = record('Booking', {
  /** The traveller's confirmation number. */
  recordLocator: Type.OptionalString,
  currencyCode: Type.OptionalString,
  bookingKey: Type.OptionalString,
  info: optional(bookingRetrieveInfo),
  breakdown: optional(bookingBreakdown),
  comments: listOf(bookingComment),
  contacts: listOf(bookingContact),
  passengers: listOf(bookingPassenger),
  journeys: listOf(bookingJourney),
  payments: listOf(bookingPayment),
  locators: optional(bookingRecordLocator),
  /** When the airline told how the flights stand, in milliseconds since 1970. A refresh does not tell it. */
  retrievedAt: Type.OptionalDouble,
  /** When it last told the hours of its timetable. A refresh tells them, too. */
  timetableReadAt: Type.OptionalDouble,
});
export interface Booking extends RecordOf<typeof booking> {}
