import { CachePropertyType as Type, listOf, one, record, type RecordOf } from './record';

export const boardingPassPassengerName = record('BoardingPassPassengerName', {
  first: Type.OptionalString,
  middle: Type.OptionalString,
  last: Type.OptionalString,
  title: Type.OptionalString,
  suffix: Type.OptionalString,
});
export interface BoardingPassPassengerName extends RecordOf<typeof boardingPassPassengerName> {}

/** Its name is empty when the passenger travels without an infant. */
export const boardingPassInfantDetails = record('BoardingPassInfantDetails', {
  name: one(boardingPassPassengerName),
});
export interface BoardingPassInfantDetails extends RecordOf<typeof boardingPassInfantDetails> {}

export const boardingPassPassengerDetails = record('BoardingPassPassengerDetails', {
  infant: one(boardingPassInfantDetails),
  name: one(boardingPassPassengerName),
  /** As the airline issued it. */
  barcode: Type.OptionalString,
  /** The same text with the signature that security in the United States asks for. */
  signedBarcode: Type.OptionalString,
});
export interface BoardingPassPassengerDetails extends RecordOf<
  typeof boardingPassPassengerDetails
> {}

export const boardingPassTransportationDesignator = record('BoardingPassTransportationDesignator', {
  destination: Type.OptionalString,
  origin: Type.OptionalString,
  arrival: Type.OptionalString,
  departure: Type.OptionalString,
  destinationStationName: Type.OptionalString,
  originStationName: Type.OptionalString,
});
export interface BoardingPassTransportationDesignator extends RecordOf<
  typeof boardingPassTransportationDesignator
> {}

export const transportationIdentifier = record('TransportationIdentifier', {
  /** The flight number. */
  identifier: Type.String,
  carrierCode: Type.String,
  opSuffix: Type.OptionalString,
});
export interface TransportationIdentifier extends RecordOf<typeof transportationIdentifier> {}

export const boardingPassSeatDetails = record('BoardingPassSeatDetails', {
  /** Row and letter. */
  designator: Type.OptionalString,
});
export interface BoardingPassSeatDetails extends RecordOf<typeof boardingPassSeatDetails> {}

export const boardingPassBoardingDetails = record('BoardingPassBoardingDetails', {
  boardingSequence: Type.OptionalInt,
  boardingZone: Type.OptionalInt,
});
export interface BoardingPassBoardingDetails extends RecordOf<typeof boardingPassBoardingDetails> {}

export const boardingPassDesignator = record('BoardingPassDesignator', {
  destination: Type.OptionalString,
  origin: Type.OptionalString,
  arrival: Type.OptionalString,
  departure: Type.OptionalString,
});
export interface BoardingPassDesignator extends RecordOf<typeof boardingPassDesignator> {}

export const boardingPassTransportationIdentifier = record('BoardingPassTransportationIdentifier', {
  /** The flight number. */
  identifier: Type.String,
  carrierCode: Type.String,
  opSuffix: Type.OptionalString,
  carrierName: Type.OptionalString,
});
export interface BoardingPassTransportationIdentifier extends RecordOf<
  typeof boardingPassTransportationIdentifier
> {}

export const boardingPassLeg = record('BoardingPassLeg', {
  seat: one(boardingPassSeatDetails),
  boarding: one(boardingPassBoardingDetails),
  designator: one(boardingPassDesignator),
  /** Security screening: "0" clear, "1" inhibited, "2" selectee, "3" TSA PreCheck, "4" invalid. */
  bppr: Type.OptionalString,
  identifier: one(boardingPassTransportationIdentifier),
});
export interface BoardingPassLeg extends RecordOf<typeof boardingPassLeg> {}

export const boardingPassSegment = record('BoardingPassSegment', {
  designator: one(boardingPassTransportationDesignator),
  departureGate: Type.OptionalString,
  identifier: one(transportationIdentifier),
  legs: listOf(boardingPassLeg),
});
export interface BoardingPassSegment extends RecordOf<typeof boardingPassSegment> {}

export const boardingPass = record('BoardingPass', {
  /** Whose pass it is; for an infant's, the adult who carries it. */
  passengerKey: Type.OptionalString,
  isInfant: Type.OptionalBool,
  passenger: one(boardingPassPassengerDetails),
  segments: listOf(boardingPassSegment),
});
export interface BoardingPass extends RecordOf<typeof boardingPass> {}

/** The boarding passes of a booking. */
export const boardingPasses = record('BoardingPasses', {
  recordLocator: Type.OptionalString,
  currencyCode: Type.OptionalString,
  contactPhoneNumber: Type.OptionalString,
  boardingPasses: listOf(boardingPass),
});
export interface BoardingPasses extends RecordOf<typeof boardingPasses> {}
