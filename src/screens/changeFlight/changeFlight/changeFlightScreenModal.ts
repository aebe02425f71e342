export enum ChangeFlightScreenModal {
  InfoBottomSheet,
  FareTypeBottomSheet,
  CancelCheckInVerificationModal,
  ChangeFlightError,
  LoadingFlights,
  Loading,
}
