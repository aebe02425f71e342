export enum PaymentDetailsModal {
  Close,
  CVVInfo,
  /** While the card is being charged. */
  Loading,
  DeclinedCC,
  DeclinedFinal,
  Pending,
  Unknown,
  /** It is paid, but somebody has to check in at the airport. */
  QuadSError,
  CheckInError,
  /** It is paid, but the flight was cancelled meanwhile. */
  SeeAgent,
  /** What was to be paid is no longer in the booking. */
  ChangesLost,
  /** The card was not charged: somebody else has paid, or an earlier payment has just been saved. */
  Outdated,
}
