export enum PaymentReviewModal {
  FareRules = 'fareRules',
  CancellationTerms = 'cancellationTerms',
  Close = 'close',
  TravelCreditInfo = 'travelCreditInfo',
  Loading = 'loading',
  FareType = 'fareType',
  /** An earlier payment is still under way. */
  Pending = 'pending',
  /** Nobody knows whether money was given back, or the booking is not saved with it yet. */
  Unknown = 'unknown',
  ChangesLost = 'changesLost',
  ChangeFlightInterstitial = 'changeFlightInterstitial',
  CancelFlightInterstitial = 'cancelFlightInterstitial',
}
