import { CachePropertyType as Type, listOf, record, type RecordOf } from './record';

export const flightInformationItem = record('FlightInformationItem', {
  flightNumber: Type.String,
  flightDate: Type.String,
  /** Read both status texts with `radarStatustoFlightStatus`. */
  arrivalStatus: Type.String,
  departureStatus: Type.String,
  estimatedDepartureTime: Type.String,
  estimatedArrivalTime: Type.String,
  scheduledDepartureTime: Type.String,
  scheduledArrivalTime: Type.String,
  departureStation: Type.String,
  arrivalStation: Type.String,
  /** Why the flight is disrupted, in the app's language when it was fetched. */
  eventReason: Type.OptionalString,
  takeOffTime: Type.OptionalString,
  touchGroundTime: Type.OptionalString,
});
export interface FlightInformationItem extends RecordOf<typeof flightInformationItem> {}

export const flightInformation = record('FlightInformation', {
  flights: listOf(flightInformationItem),
});
export interface FlightInformation extends RecordOf<typeof flightInformation> {}
