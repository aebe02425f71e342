/**
 * Dialogs of the side menu; `BookAFlight` is 0, so compare with null.
 */
export enum HomeSideNavigationModal {
  BookAFlight,
  SignOut,
}
