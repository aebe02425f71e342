export enum BundleSelectionModal {
  PassengerPrepucharsed = 'passengerPrepucharsed',
  /** Another bundle is already selected for the passenger. */
  PassengerAlreadySelected = 'passengerAlreadySelected',
  BundleInfoSheet = 'bundleInfoSheet',
}
