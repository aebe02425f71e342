import { type Accepted, flag, list, nullable, number, object, sparse, text } from './format';

const stationNames = {
  arrivalStation: text,
  arrivalStationName: text,
  arrivalAirportLongName: text,
  departureStation: text,
  departureStationName: text,
  departureAirportLongName: text,
};

/** Scheduled and estimated times of arrival and departure. */
const flightTimes = { sta: text, eta: text, std: text, etd: text };

export const flightAvailabilityDesignatorResponseSchema = sparse({
  carrierCode: text,
  flightNumber: text,
});

export const flightAvailabilityAmenityResponseSchema = sparse({
  drinks: flag,
  snacks: flag,
  wifi: flag,
});

export const flightAvailabilityDurationResponseSchema = sparse({
  days: number,
  hours: number,
  minutes: number,
});

export const flightAvailabilityJourneySegmentLegSSRResponseSchema = sparse({
  ssrNestCode: text,
  ssrLid: number,
  ssrSold: number,
  ssrValueSold: number,
});

export const flightAvailabilityJourneySegmentLegInfoResponseSchema = sparse({
  status: number,
  legSSRs: list(flightAvailabilityJourneySegmentLegSSRResponseSchema),
  equipmentType: text,
});

export const flightAvailabilityJourneySegmentLegResponseSchema = sparse({
  ...stationNames,
  ...flightTimes,
  journeySellKey: text,
  departureStationAmenity: flightAvailabilityAmenityResponseSchema,
  etA_UTC: text,
  etD_UTC: text,
  flightDesignator: flightAvailabilityDesignatorResponseSchema,
  legInfo: flightAvailabilityJourneySegmentLegInfoResponseSchema,
  duration: flightAvailabilityDurationResponseSchema,
  estimatedDuration: flightAvailabilityDurationResponseSchema,
  layover: flightAvailabilityDurationResponseSchema,
  estimatedLayover: flightAvailabilityDurationResponseSchema,
});
export interface FlightAvailabilityLegResponse extends Accepted<
  typeof flightAvailabilityJourneySegmentLegResponseSchema
> {}

export const flightAvailabilityJourneySegmentResponseSchema = sparse({
  ...stationNames,
  ...flightTimes,
  journeySellKey: text,
  arrivalStationTerminal: text,
  departureStationTerminal: text,
  departureStationAmenity: flightAvailabilityAmenityResponseSchema,
  flightDesignator: flightAvailabilityDesignatorResponseSchema,
  international: flag,
  legs: list(flightAvailabilityJourneySegmentLegResponseSchema),
  duration: flightAvailabilityDurationResponseSchema,
  layover: flightAvailabilityDurationResponseSchema,
});
export interface FlightAvailabilitySegmentResponse extends Accepted<
  typeof flightAvailabilityJourneySegmentResponseSchema
> {}

export const flightAvailabilityJourneyFareChargeResponseSchema = sparse({
  journeySellKey: text,
  chargeCode: text,
  chargeDetail: text,
  chargeType: text,
  chargeClass: text,
  amount: number,
  currencyCode: text,
});

export const flightAvailabilityFareResponseSchema = sparse({
  fareSellKey: text,
  productClass: text,
  classOfService: text,
  fareDiscountCode: text,
  availableFareCharges: list(flightAvailabilityJourneyFareChargeResponseSchema),
  baseFareAmount: number,
  taxesAmount: number,
  totalAmount: number,
  pointsAmount: number,
  availableCount: number,
  downgraded: flag,
});
export interface FlightAvailabilityFareResponse extends Accepted<
  typeof flightAvailabilityFareResponseSchema
> {}

export const flightAvailabilityLowFareResponseSchema = sparse({
  departureDate: text,
  journeySellKey: text,
  isIROPFreeMove: flag,
  fare: flightAvailabilityFareResponseSchema,
});

export const flightAvailabilityJourneyResponseSchema = sparse({
  ...stationNames,
  ...flightTimes,
  journeySellKey: text,
  flightType: number,
  departureStationAmenity: flightAvailabilityAmenityResponseSchema,
  international: flag,
  stops: number,
  segments: list(flightAvailabilityJourneySegmentResponseSchema),
  fares: list(flightAvailabilityFareResponseSchema),
});
export interface FlightAvailabilityJourneyResponse extends Accepted<
  typeof flightAvailabilityJourneyResponseSchema
> {}

export const flightAvailabilityItemResponseSchema = sparse({
  ...stationNames,
  inboundOutbound: number,
  selectedDepartureDate: text,
  flightSearchType: number,
  availableJourneys: list(flightAvailabilityJourneyResponseSchema),
  lowFareAvailability: list(flightAvailabilityLowFareResponseSchema),
});

export const flightAvailabilityResponseSchema = sparse({
  success: flag,
  error: text,
  result: list(flightAvailabilityItemResponseSchema),
});
export interface FlightAvailabilityResponse extends Accepted<
  typeof flightAvailabilityResponseSchema
> {}

const lowFareDay = object({
  departureDate: text,
  fare: nullable(object({ totalAmount: number })),
  isIROPFreeMove: flag,
  inboundOutbound: number,
  fareAvailability: number,
});

export const lowFareAvailabilityResponseListSchema = object({
  success: flag,
  result: nullable(sparse({ lowFareAvailability: list(lowFareDay) })),
});
export interface LowFareAvailabilityResponseList extends Accepted<
  typeof lowFareAvailabilityResponseListSchema
> {}
