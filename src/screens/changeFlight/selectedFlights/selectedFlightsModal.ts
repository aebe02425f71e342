export enum SelectedFlightsModal {
  InfoBottomSheet,
  SeatUnavailable,
  FareTypeBottomSheet,
  Loading,
  Exit,
  LoadingSeats,
  ChangesLost,
}
