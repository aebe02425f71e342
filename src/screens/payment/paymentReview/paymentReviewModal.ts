export enum PaymentReviewModal {
  FareRules = 'fareRules',
  CancellationTerms = 'cancellationTerms',
  Close = 'close',
  TravelCreditInfo = 'travelCreditInfo',
  Loading = 'loading',
  FareType = 'fareType',
  /** An earlier payment is still pending. */
  Pending = 'pending',
  /** It is unknown whether a refund has arrived. Or it has arrived, but the booking could not be saved with it. */
  Unknown = 'unknown',
  ChangesLost = 'changesLost',
  ChangeFlightInterstitial = 'changeFlightInterstitial',
  CancelFlightInterstitial = 'cancelFlightInterstitial',
}
