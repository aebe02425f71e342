export { getAirportMode, getCityName, getTerminal, getTerminalText } from './airports';
export {
  brevanCarrierCode,
  e195AircraftIdentifer,
  getAirlinesText,
  getCarrierName,
  isBrevanCarrierCode,
  isOperatedByBrevan,
  q400AircraftIdentifer,
} from './carriers';
export { getDurationStopsLabels } from './durationLabels';
export {
  getFlightIdentifier,
  getFlightStatus,
  getFlightStatusFromDepartureStatus,
  getRadarFlightStatus,
  hasCancelledFlight,
} from './flightInformation';
export {
  combineLegUpdates,
  type FlightTimes,
  type FlightUpdate,
  getFlightTimes,
  getJourneyStatus,
  mergeFlightUpdates,
} from './flightUpdate';
export { getTripRoute } from './tripRoute';
