/**
 * Names the modals of a password change. `Loading` is 0, so test for null, not truthiness.
 */
export enum ChangePasswordModal {
  Loading,
  Success,
  Error,
}
