import {
  CachePropertyType as Type,
  listOf,
  one,
  optional,
  optionalListOf,
  record,
  type RecordOf,
  texts,
} from './record';
import { serviceCharge } from './serviceCharge';

/** Where and when a journey, a segment or a leg starts and ends. The times are texts in the station's local time. */
const bookingDesignator = record('BookingDesignator', {
  destination: Type.OptionalString,
  origin: Type.OptionalString,
  arrival: Type.OptionalString,
  departure: Type.OptionalString,
});
export interface BookingDesignator extends RecordOf<typeof bookingDesignator> {}

const bookingSegmentIdentifier = record('BookingSegmentIdentifier', {
  /** The flight number. */
  identifier: Type.OptionalString,
  carrierCode: Type.OptionalString,
});
export interface BookingSegmentIdentifier extends RecordOf<typeof bookingSegmentIdentifier> {}

const legInformation = record('LegInformation', {
  departureTerminal: Type.OptionalString,
  arrivalTerminal: Type.OptionalString,
  operatingCarrier: Type.OptionalString,
});
export interface LegInformation extends RecordOf<typeof legInformation> {}

const legOperationsInfo = record('LegOperationsInfo', {
  /** 0 default, 1 cancelled, 2 boarding, 3 see agent, 4 delayed, 5 departed. */
  departureStatus: Type.Int,
});
const bookingSegmentLeg = record('BookingSegmentLeg', {
  designator: optional(bookingDesignator),
  legKey: Type.OptionalString,
  operationsInfo: optional(legOperationsInfo),
  legInfo: optional(legInformation),
  flightReference: Type.OptionalString,
});
export interface BookingSegmentLeg extends RecordOf<typeof bookingSegmentLeg> {}

const passengerFare = record('PassengerFare', {
  /** The `passengerTypeCode` of the passengers who pay this fare. */
  passengerType: Type.String,
  serviceCharges: optionalListOf(serviceCharge),
});
const bookingSegmentFare = record('BookingSegmentFare', {
  /** A `FareApplicationType`. */
  fareApplicationType: Type.OptionalInt,
  /** Two characters. `getProductIdentifierByCode` returns the fare family. */
  productClass: Type.OptionalString,
  fareBasisCode: Type.OptionalString,
  /** A `ClassOfService`. Undefined for all other classes. */
  classOfService: Type.OptionalString,
  passengerFares: optionalListOf(passengerFare),
});
export interface BookingSegmentFare extends RecordOf<typeof bookingSegmentFare> {}

const passengerSegmentPassengerSsrMarketIdentifier = record(
  'PassengerSegmentPassengerSsrMarketIdentifier',
  {
    /** The flight number. */
    identifier: Type.OptionalString,
    carrierCode: Type.OptionalString,
  },
);
const passengerSegmentPassengerSsrMarket = record('PassengerSegmentPassengerSsrMarket', {
  destination: Type.OptionalString,
  origin: Type.OptionalString,
  departureDate: Type.OptionalString,
  identifier: optional(passengerSegmentPassengerSsrMarketIdentifier),
});
const passengerSegmentPassengerSsr = record('PassengerSegmentPassengerSsr', {
  note: Type.OptionalString,
  count: Type.OptionalInt,
  inBundle: Type.OptionalBool,
  ssrCode: Type.OptionalString,
  passengerKey: Type.OptionalString,
  ssrNumber: Type.OptionalInt,
  market: optional(passengerSegmentPassengerSsrMarket),
  isConfirmed: Type.OptionalBool,
  ssrKey: Type.OptionalString,
  feeCode: Type.OptionalString,
});
export interface PassengerSegmentPassengerSsr extends RecordOf<
  typeof passengerSegmentPassengerSsr
> {}

const passengerSeatInformation = record('PassengerSeatInformation', {
  /** By `SeatProperties` code. The seat has a property if its text is "TRUE". */
  propertyList: texts,
});
const passengerSeat = record('PassengerSeat', {
  unitKey: Type.OptionalString,
  passengerKey: Type.OptionalString,
  arrivalStation: Type.OptionalString,
  compartmentDesignator: Type.OptionalString,
  departureStation: Type.OptionalString,
  /** Row and letter. */
  unitDesignator: Type.OptionalString,
  isPending: Type.Bool,
  crossReferenceSeatingPreference: Type.OptionalString,
  seatInformation: one(passengerSeatInformation),
});
export interface PassengerSeat extends RecordOf<typeof passengerSeat> {}

const bookingSegmentPassengerSegment = record('BookingSegmentPassengerSegment', {
  passengerKey: Type.OptionalString,
  /** A `LiftStatus`. */
  liftStatus: Type.OptionalInt,
  ssrs: listOf(passengerSegmentPassengerSsr),
  seats: listOf(passengerSeat),
  hasInfant: Type.Bool,
  bundleCode: Type.OptionalString,
});
export interface BookingSegmentPassengerSegment extends RecordOf<
  typeof bookingSegmentPassengerSegment
> {}

const bookingSegment = record('BookingSegment', {
  designator: optional(bookingDesignator),
  /** A `SegmentType`. */
  segmentType: Type.OptionalInt,
  segmentKey: Type.OptionalString,
  legs: listOf(bookingSegmentLeg),
  /** The carrier and number under which the flight is sold. */
  identifier: optional(bookingSegmentIdentifier),
  /** The operating airline's code and flight number, if another airline operates the flight. */
  externalIdentifier: optional(bookingSegmentIdentifier),
  international: Type.OptionalBool,
  flightReference: Type.OptionalString,
  fares: listOf(bookingSegmentFare),
  passengerSegment: listOf(bookingSegmentPassengerSegment),
  isConfirming: Type.OptionalBool,
  isStandby: Type.OptionalBool,
  /** A `ChangeReasonCode`. */
  changeReasonCode: Type.OptionalInt,
});
export interface BookingSegment extends RecordOf<typeof bookingSegment> {}

export const bookingJourney = record('BookingJourney', {
  /** A `FlightType`. */
  flightType: Type.OptionalInt,
  stops: Type.OptionalInt,
  designator: optional(bookingDesignator),
  journeyKey: Type.OptionalString,
  segments: listOf(bookingSegment),
});
export interface BookingJourney extends RecordOf<typeof bookingJourney> {}
