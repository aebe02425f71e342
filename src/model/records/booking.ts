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
  /** 0 unless the booking was paid with loyalty points. */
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
  /** `EMERGENCY_TYPE_CODE` marks the emergency contact. */
  contactTypeCode: Type.OptionalString,
  customerNumber: Type.OptionalString,
  emailAddress: Type.OptionalString,
  name: optional(bookingContactName),
  phoneNumbers: listOf(bookingContactPhoneNumber),
});
export interface BookingContact extends RecordOf<typeof bookingContact> {}

/** The booking's confirmation number in another carrier's system. */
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
  /**
   * When the booking was last retrieved with the status of its flights, in milliseconds since 1970. A refresh loads no status,
   * and does not change this time.
   */
  retrievedAt: Type.OptionalDouble,
  /** When the scheduled times were last loaded, by a retrieval or a refresh. In milliseconds since 1970. */
  timetableReadAt: Type.OptionalDouble,
});
export interface Booking extends RecordOf<typeof booking> {}
