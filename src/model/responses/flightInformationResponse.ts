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

// One flight without a status must not hide all the others: the texts may be empty.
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
 * A feed that `xmlToJSON` has read. Without flights its channel has no content, which is read as an empty text. Other XML,
 * like a hotspot's login page, is no feed.
 */
export const flightInformationSchema = object({
  rss: either(emptyText, sparse({ channel: either(emptyText, sparse({ item: list(flight) })) })),
});
export interface FlightInformationResponse extends Accepted<typeof flightInformationSchema> {}
