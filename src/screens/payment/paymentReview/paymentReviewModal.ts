export enum PaymentReviewModal {
  FareRules = 'fareRules',
  CancellationTerms = 'cancellationTerms',
  Close = 'close',
  TravelCreditInfo = 'travelCreditInfo',
  Loading = 'loading',
  FareType = 'fareType',
  /** An earlier payment is still pending. */
  Pending = 'pending',
  /** A transfer is in doubt, or the booking could not be saved with it. */
  Unknown = 'unknown',
  ChangesLost = 'changesLost',
  ChangeFlightInterstitial = 'changeFlightInterstitial',
  CancelFlightInterstitial = 'cancelFlightInterstitial',
}
