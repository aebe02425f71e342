/**
 * Names what can cover the retrieve-booking screen. `Loading` is 0 and therefore falsy, so test
 * for "no modal" with null.
 */
export enum RetrieveBookingModal {
  Loading,
  PastBooking,
  ExistingBooking,
  Info,
}
