/**
 * Dialogs of the sign-in page; `Loading` is 0, so compare with null instead of testing for
 * truthiness.
 */
export enum SignInModal {
  Loading,
  NeedsBookingRemoval,
  Error,
}
