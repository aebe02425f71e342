export enum BookingDetailsModal {
  Loading,
  CheckInLoading,
  LoadingSeats,
  IropSheet,
  FareTypeSheet,
  ConfirmationNumber,
  ChangeFlightDisabled,
  ChangeSeatsDisabled,
  ChangeBagsDisabled,
  DepartureSeatSelectionUnavailable,
  IropDowngradeDialog,
  /** These ask first: what is not paid would be lost. */
  ClearCartToChangeFlight,
  ClearCartToCheckIn,
  ExitFlow,
  /** What was not paid is lost. */
  ChangesLost,
}
