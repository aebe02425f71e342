export enum PaymentReviewModal {
  FareRules = 'fareRules',
  CancellationTerms = 'cancellationTerms',
  Close = 'close',
  TravelCreditInfo = 'travelCreditInfo',
  Loading = 'loading',
  FareType = 'fareType',
  /** An earlier payment is still under way. */
  Pending = 'pending',
  /** Money was given back, but the booking could not be saved. */
  Unknown = 'unknown',
  ChangesLost = 'changesLost',
  ChangeFlightInterstitial = 'changeFlightInterstitial',
  CancelFlightInterstitial = 'cancelFlightInterstitial',
}
