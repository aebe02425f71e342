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
  completeNews,
  type FlightNews,
  type FlightTimes,
  getFlightTimes,
  getJourneyStatus,
  joinNews,
} from './flightNews';
export { describeRoute } from './tripRoute';
