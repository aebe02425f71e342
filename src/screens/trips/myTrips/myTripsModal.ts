export enum MyTripsModal {
  ReturnFlightAdded,
}
