/*
 * Describes a journey of a booking as a tree: the journey has segments, and each segment has legs,
 * fares and a map with the passengers' details, such as seats and services. The exported schema is
 * the root, and the other constants are its parts, declared before they are nested. Many lists may
 * be null, so code that walks down the tree must check at each level.
 */
import { flag, list, map, nullable, number, object, optional, sparse, text } from './format';
import { marketInformationSchema } from './marketInformationResponse';
import { serviceChargeSchema } from './serviceChargeResponse';

/**
 * Shared by journey, segment and leg. The stations may be null, but the two times may not.
 */
const designator = object({
  destination: nullable(text),
  origin: nullable(text),
  arrival: text,
  departure: text,
});

const flightIdentifier = object({ identifier: text, carrierCode: text });

const leg = object({
  designator,
  legKey: nullable(text),
  operationsInfo: nullable(object({ departureStatus: number })),
  legInfo: optional(
    sparse({ departureTerminal: text, arrivalTerminal: text, operatingCarrier: text }),
  ),
  flightReference: nullable(text),
});

/**
 * Charges are listed by passenger type, not by passenger, so a booking's total also depends on how
 * many passengers have each type.
 */
const fare = object({
  fareApplicationType: number,
  productClass: nullable(text),
  fareBasisCode: nullable(text),
  classOfService: nullable(text),
  passengerFares: nullable(
    list(object({ passengerType: text, serviceCharges: nullable(list(serviceChargeSchema)) })),
  ),
});

const segmentSsr = object({
  note: nullable(text),
  count: nullable(number),
  inBundle: nullable(flag),
  ssrCode: nullable(text),
  passengerKey: nullable(text),
  ssrNumber: nullable(number),
  market: optional(marketInformationSchema),
  isConfirmed: nullable(flag),
  ssrKey: nullable(text),
  feeCode: nullable(text),
});

const seat = sparse({
  unitKey: text,
  passengerKey: text,
  arrivalStation: text,
  compartmentDesignator: text,
  departureStation: text,
  unitDesignator: text,
  isPending: flag,
  crossReferenceSeatingPreference: text,
  seatInformation: sparse({ propertyList: map(nullable(text)) }),
});

/**
 * Only `liftStatus` is not nullable. Null lists of `ssrs` or `seats` need the same care as empty
 * ones.
 */
const passengerSegment = object({
  passengerKey: nullable(text),
  liftStatus: number,
  ssrs: nullable(list(segmentSsr)),
  seats: nullable(list(seat)),
  hasInfant: nullable(flag),
  bundleCode: nullable(text),
});

/**
 * `externalIdentifier` has the same form as `identifier` but may be null, so it cannot replace it
 * without a fallback.
 */
const segment = object({
  designator,
  segmentType: number,
  legs: nullable(list(leg)),
  identifier: flightIdentifier,
  externalIdentifier: nullable(flightIdentifier),
  international: nullable(flag),
  flightReference: nullable(text),
  fares: nullable(list(fare)),
  passengerSegment: nullable(map(passengerSegment)),
  segmentKey: nullable(text),
  isConfirming: nullable(flag),
  isStandby: nullable(flag),
  changeReasonCode: nullable(number),
});

export const bookingJourneySchema = object({
  flightType: number,
  stops: number,
  designator,
  journeyKey: text,
  segments: nullable(list(segment)),
});
