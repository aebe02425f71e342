import { CachePropertyType as Type, listOf, record, type RecordOf } from './record';

const flightInformationItem = record('FlightInformationItem', {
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
  /** Why the flight is disrupted, in the app's language at the time of the request. */
  eventReason: Type.OptionalString,
  takeOffTime: Type.OptionalString,
  touchGroundTime: Type.OptionalString,
});
export interface FlightInformationItem extends RecordOf<typeof flightInformationItem> {}

/** The status and times of a leg in the reservation system. Scheduled and estimated times are empty if unknown. */
export const legOperation = record('LegOperation', {
  legKey: Type.String,
  /** Such as "Normal", "Canceled" or "Mishap". */
  status: Type.OptionalString,
  equipmentType: Type.OptionalString,
  scheduledDepartureTime: Type.String,
  estimatedDepartureTime: Type.String,
  scheduledArrivalTime: Type.String,
  estimatedArrivalTime: Type.String,
  takeOffTime: Type.OptionalString,
  touchGroundTime: Type.OptionalString,
  departureGate: Type.OptionalString,
});
export interface LegOperation extends RecordOf<typeof legOperation> {}

export const flightInformation = record('FlightInformation', {
  flights: listOf(flightInformationItem),
});
export interface FlightInformation extends RecordOf<typeof flightInformation> {}
