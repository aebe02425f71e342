export enum PaymentReviewModal {
  FareRules = 'fareRules',
  CancellationTerms = 'cancellationTerms',
  Close = 'close',
  TravelCreditInfo = 'travelCreditInfo',
  Loading = 'loading',
  FareType = 'fareType',
  /** An earlier payment is still under way, or money was given back, but the booking is not saved yet. */
  Pending = 'pending',
  /** Nobody knows whether money was given back. */
  Unknown = 'unknown',
  ChangesLost = 'changesLost',
  ChangeFlightInterstitial = 'changeFlightInterstitial',
  CancelFlightInterstitial = 'cancelFlightInterstitial',
}
