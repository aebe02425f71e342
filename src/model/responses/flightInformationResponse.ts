import {
  type Accepted,
  anyText,
  either,
  emptyText,
  list,
  nullable,
  object,
  sparse,
  text,
} from './format';

// The texts may be empty, so that a single flight without a status does not make the whole feed invalid.
const flight = object({
  flightNumber: anyText,
  flightDate: anyText,
  departureStatus: anyText,
  arrivalStatus: anyText,
  scheduledDepartureTime: anyText,
  estimatedDepartureTime: anyText,
  scheduledArrivalTime: anyText,
  estimatedArrivalTime: anyText,
  departureAirportCode: anyText,
  destinationAirportCode: anyText,
  eventReason_en: nullable(text),
  eventReason_fr: nullable(text),
  takeOffTime: nullable(text),
  landingTouchGroundTime: nullable(text),
});

/**
 * The live feed, as parsed by `xmlToJSON`. If the feed has no flights, its channel is parsed as an empty text. Other XML, such as
 * the login page of a hotspot, is rejected.
 */
export const flightInformationSchema = object({
  rss: either(emptyText, sparse({ channel: either(emptyText, sparse({ item: list(flight) })) })),
});
export interface FlightInformationResponse extends Accepted<typeof flightInformationSchema> {}
