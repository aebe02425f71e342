import { CachePropertyType as Type, listOf, one, optional, record, type RecordOf } from './record';
import { serviceCharge } from './serviceCharge';

const passengerInfantFee = record('PassengerInfantFee', {
  flightReference: Type.OptionalString,
  code: Type.OptionalString,
  detail: Type.OptionalString,
  isConfirmed: Type.OptionalBool,
  isConfirming: Type.OptionalBool,
  serviceCharges: listOf(serviceCharge),
});
export interface PassengerInfantFee extends RecordOf<typeof passengerInfantFee> {}

const passengerFee = record('PassengerFee', {
  ...passengerInfantFee.fields,
  /** A `FeeType`. */
  type: Type.OptionalInt,
  ssrCode: Type.OptionalString,
  note: Type.OptionalString,
  passengerFeeKey: Type.OptionalString,
});
export interface PassengerFee extends RecordOf<typeof passengerFee> {}

const passengerProgram = record('PassengerProgram', {
  levelCode: Type.OptionalString,
});
export interface PassengerProgram extends RecordOf<typeof passengerProgram> {}

/** The name of a passenger or an infant, or the name in a travel document. */
const passengerName = record('PassengerName', {
  first: Type.OptionalString,
  middle: Type.OptionalString,
  last: Type.OptionalString,
});
export interface PassengerName extends RecordOf<typeof passengerName> {}

const passengerInfo = record('PassengerInfo', {
  /** In the reservation system's numbering: read it with `mapGenderNumberToGenderEnum`. */
  gender: Type.OptionalInt,
  dateOfBirth: Type.OptionalString,
});
export interface PassengerInfo extends RecordOf<typeof passengerInfo> {}

const passengerAddress = record('PassengerAddress', {
  lineOne: Type.OptionalString,
  lineTwo: Type.OptionalString,
  lineThree: Type.OptionalString,
  countryCode: Type.OptionalString,
  provinceState: Type.OptionalString,
  city: Type.OptionalString,
  postalCode: Type.OptionalString,
  passengerAddressKey: Type.OptionalString,
  phone: Type.OptionalString,
});
export interface PassengerAddress extends RecordOf<typeof passengerAddress> {}

const passengerTravelDocument = record('PassengerTravelDocument', {
  /** A `TravelDocumentType`, or a code that is missing there. */
  documentTypeCode: Type.String,
  issuedByCode: Type.OptionalString,
  birthCountry: Type.OptionalString,
  nationality: Type.OptionalString,
  expirationDate: Type.OptionalString,
  number: Type.OptionalString,
  issuedDate: Type.OptionalString,
  passengerTravelDocumentKey: Type.OptionalString,
  name: one(passengerName),
  /** The same as `passengerTravelDocumentKey`. */
  key: Type.OptionalString,
});
export interface PassengerTravelDocument extends RecordOf<typeof passengerTravelDocument> {}

const passengerInfant = record('PassengerInfant', {
  /** In the reservation system's numbering, like a passenger's. */
  gender: Type.OptionalInt,
  dateOfBirth: Type.OptionalString,
  name: optional(passengerName),
  travelDocuments: listOf(passengerTravelDocument),
  fees: listOf(passengerInfantFee),
});
export const bookingPassenger = record('BookingPassenger', {
  passengerKey: Type.OptionalString,
  /** The passenger's loyalty number. */
  customerNumber: Type.OptionalString,
  fees: listOf(passengerFee),
  program: optional(passengerProgram),
  name: optional(passengerName),
  /** Read it with `mapStringTypeToPassengerType`. */
  passengerTypeCode: Type.OptionalString,
  info: optional(passengerInfo),
  /** Also present for a passenger without an infant. All its fields are then undefined or empty. */
  infant: optional(passengerInfant),
  addresses: listOf(passengerAddress),
  travelDocuments: listOf(passengerTravelDocument),
});
export interface BookingPassenger extends RecordOf<typeof bookingPassenger> {}
