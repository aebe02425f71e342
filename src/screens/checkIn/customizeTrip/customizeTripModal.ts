export enum CustomizeTripModal {
  BagsDisabled = 'bagsDisabled',
  SeatsDisabled = 'seatsDisabled',
  /** The last chance to add something. */
  SkipFlightOptions = 'skipFlightOptions',
  /** Somebody has to check in at the airport. */
  QuadSError = 'quadSError',
  CheckInError = 'checkInError',
  ActionRequiredError = 'actionRequiredError',
}
