export enum CustomizeTripModal {
  BagsDisabled = 'bagsDisabled',
  SeatsDisabled = 'seatsDisabled',
  /** They take the place of the bags that were added. */
  ContinueWithBundles = 'continueWithBundles',
  BundlesAdded = 'bundlesAdded',
  BundlesRemoved = 'bundlesRemoved',
  /** The last chance to add something. */
  SkipFlightOptions = 'skipFlightOptions',
  /** Somebody has to check in at the airport. */
  QuadSError = 'quadSError',
  CheckInError = 'checkInError',
  ActionRequiredError = 'actionRequiredError',
}
