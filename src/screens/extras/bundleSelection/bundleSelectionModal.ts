export enum BundleSelectionModal {
  PassengerPrepucharsed = 'passengerPrepucharsed',
  /** Another bundle was chosen for the passenger. */
  PassengerAlreadySelected = 'passengerAlreadySelected',
  BundleInfoSheet = 'bundleInfoSheet',
}
