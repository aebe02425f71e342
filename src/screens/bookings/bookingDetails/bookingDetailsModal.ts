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
  /** Money for the booking went astray. */
  PaymentUnknown,
  /** These ask first: what is not paid would be lost. */
  ClearCartToChangeFlight,
  ClearCartToCheckIn,
  ExitFlow,
  /** What was not paid is lost. */
  ChangesLost,
}
