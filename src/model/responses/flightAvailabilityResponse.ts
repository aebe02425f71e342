import { type Accepted, flag, list, nullable, number, object, sparse, text } from './format';

/** Its stations, and the scheduled and estimated times of arrival and departure. */
const flight = {
  arrivalStation: text,
  departureStation: text,
  sta: text,
  eta: text,
  std: text,
  etd: text,
};

const flightDesignator = sparse({ carrierCode: text, flightNumber: text });

const leg = sparse({
  ...flight,
  flightDesignator,
  legInfo: sparse({ equipmentType: text }),
});

const segment = sparse({ ...flight, flightDesignator, legs: list(leg) });
export interface FlightAvailabilitySegmentResponse extends Accepted<typeof segment> {}

const fare = sparse({
  fareSellKey: text,
  productClass: text,
  totalAmount: number,
  pointsAmount: number,
  downgraded: flag,
});

const journey = sparse({
  ...flight,
  journeySellKey: text,
  stops: number,
  segments: list(segment),
  fares: list(fare),
});
export interface FlightAvailabilityJourneyResponse extends Accepted<typeof journey> {}

const item = sparse({
  availableJourneys: list(journey),
  lowFareAvailability: list(sparse({ departureDate: text, isIROPFreeMove: flag })),
});

export const flightAvailabilityResponseSchema = sparse({
  success: flag,
  error: text,
  result: list(item),
});
export interface FlightAvailabilityResponse extends Accepted<
  typeof flightAvailabilityResponseSchema
> {}

const lowFareDay = object({
  departureDate: text,
  fare: nullable(object({ totalAmount: number })),
  isIROPFreeMove: flag,
  fareAvailability: number,
});

export const lowFareAvailabilityResponseListSchema = object({
  success: flag,
  result: nullable(sparse({ lowFareAvailability: list(lowFareDay) })),
});
export interface LowFareAvailabilityResponseList extends Accepted<
  typeof lowFareAvailabilityResponseListSchema
> {}
