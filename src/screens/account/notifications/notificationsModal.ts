/**
 * Modals of the notifications page; `LoadingModal` is 0, so compare with null.
 */
export enum NotificationsModal {
  LoadingModal,
  ClearAllConfirmation,
  FlightUnavailable,
}
