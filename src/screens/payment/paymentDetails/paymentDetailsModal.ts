export enum PaymentDetailsModal {
  Close,
  CVVInfo,
  /** Shown while the card is being charged. */
  Loading,
  DeclinedCC,
  DeclinedFinal,
  Pending,
  Unknown,
  /** The booking is paid, but a passenger has to check in at the airport. */
  QuadSError,
  CheckInError,
  /** The booking is paid, but its flight was cancelled or removed from the booking meanwhile. */
  SeeAgent,
  /** The changes that were to be paid are lost. */
  ChangesLost,
  /** The card was not charged, because another device has changed or paid the booking and another amount is due. */
  Outdated,
}
