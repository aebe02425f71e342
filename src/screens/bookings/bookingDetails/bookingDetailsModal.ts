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
  /** A transfer for the booking is lost. */
  PaymentUnknown,
  /** This one and the next two ask for confirmation, because unpaid changes would be lost. */
  ClearCartToChangeFlight,
  ClearCartToCheckIn,
  ExitFlow,
  /** Unpaid changes were lost. */
  ChangesLost,
}
