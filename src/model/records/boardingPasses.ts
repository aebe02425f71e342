import { CachePropertyType as Type, listOf, one, record, type RecordOf } from './record';

const boardingPassPassengerName = record('BoardingPassPassengerName', {
  first: Type.OptionalString,
  middle: Type.OptionalString,
  last: Type.OptionalString,
  title: Type.OptionalString,
  suffix: Type.OptionalString,
});
/** Without an infant, all fields of the name are undefined. */
const boardingPassInfantDetails = record('BoardingPassInfantDetails', {
  name: one(boardingPassPassengerName),
});
const boardingPassPassengerDetails = record('BoardingPassPassengerDetails', {
  infant: one(boardingPassInfantDetails),
  name: one(boardingPassPassengerName),
  /** As issued by the airline, without a signature. */
  barcode: Type.OptionalString,
  /** `barcode` with the signature that security in the United States requires on flights to Canada. */
  signedBarcode: Type.OptionalString,
});
const boardingPassTransportationDesignator = record('BoardingPassTransportationDesignator', {
  destination: Type.OptionalString,
  origin: Type.OptionalString,
  arrival: Type.OptionalString,
  departure: Type.OptionalString,
  destinationStationName: Type.OptionalString,
  originStationName: Type.OptionalString,
});
const transportationIdentifier = record('TransportationIdentifier', {
  /** The flight number. */
  identifier: Type.String,
  carrierCode: Type.String,
  opSuffix: Type.OptionalString,
});
const boardingPassSeatDetails = record('BoardingPassSeatDetails', {
  /** Row and letter. */
  designator: Type.OptionalString,
});
const boardingPassBoardingDetails = record('BoardingPassBoardingDetails', {
  boardingSequence: Type.OptionalInt,
  boardingZone: Type.OptionalInt,
});
const boardingPassDesignator = record('BoardingPassDesignator', {
  destination: Type.OptionalString,
  origin: Type.OptionalString,
  arrival: Type.OptionalString,
  departure: Type.OptionalString,
});
const boardingPassTransportationIdentifier = record('BoardingPassTransportationIdentifier', {
  /** The flight number. */
  identifier: Type.String,
  carrierCode: Type.String,
  opSuffix: Type.OptionalString,
  carrierName: Type.OptionalString,
});
const boardingPassLeg = record('BoardingPassLeg', {
  seat: one(boardingPassSeatDetails),
  boarding: one(boardingPassBoardingDetails),
  designator: one(boardingPassDesignator),
  /** Security screening: "0" clear, "1" inhibited, "2" selectee, "3" TSA PreCheck, "4" invalid. */
  bppr: Type.OptionalString,
  identifier: one(boardingPassTransportationIdentifier),
});
const boardingPassSegment = record('BoardingPassSegment', {
  designator: one(boardingPassTransportationDesignator),
  departureGate: Type.OptionalString,
  identifier: one(transportationIdentifier),
  legs: listOf(boardingPassLeg),
});
export interface BoardingPassSegment extends RecordOf<typeof boardingPassSegment> {}

const boardingPass = record('BoardingPass', {
  /** For an infant's pass, the key of the adult who carries the infant. */
  passengerKey: Type.OptionalString,
  isInfant: Type.OptionalBool,
  passenger: one(boardingPassPassengerDetails),
  segments: listOf(boardingPassSegment),
  /** In milliseconds since 1970. Passes that were stored by an older version of the app lack it. */
  issuedAt: Type.OptionalDouble,
});
export interface BoardingPass extends RecordOf<typeof boardingPass> {}

export const boardingPasses = record('BoardingPasses', {
  recordLocator: Type.OptionalString,
  currencyCode: Type.OptionalString,
  contactPhoneNumber: Type.OptionalString,
  boardingPasses: listOf(boardingPass),
});
export interface BoardingPasses extends RecordOf<typeof boardingPasses> {}
