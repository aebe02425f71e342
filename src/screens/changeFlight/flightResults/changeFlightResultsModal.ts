export enum ChangeFlightResultsModal {
  Loading,
  ExitFlow,
  RetrievingFlights,
  FareUnavailable,
  FareSheet,
  FlightDetails,
  ChangeFlightError,
}
