export enum CustomizeTripModal {
  BagsDisabled = 'bagsDisabled',
  SeatsDisabled = 'seatsDisabled',
  /** Warns that bundles replace the bags that were added. */
  ContinueWithBundles = 'continueWithBundles',
  BundlesAdded = 'bundlesAdded',
  BundlesRemoved = 'bundlesRemoved',
  /** Warns that this is the last chance to add something. */
  SkipFlightOptions = 'skipFlightOptions',
  /** A passenger has to check in at the airport. */
  QuadSError = 'quadSError',
  CheckInError = 'checkInError',
  ActionRequiredError = 'actionRequiredError',
}
