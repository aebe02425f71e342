export enum FlightStatusModal {
  Loading,
}
