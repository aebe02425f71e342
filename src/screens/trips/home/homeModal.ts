export enum HomeModal {
  Offline,
  Loading,
  FlightDetailsSheet,
}
