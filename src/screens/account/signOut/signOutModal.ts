/**
 * Names the steps of signing out that have something to show.
 */
export enum SignOutModal {
  Question,
  Loading,
  Incomplete,
}
