/**
 * Modals of the account page; `SignOut` is 0, so compare with null.
 */
export enum MyAccountPopupModal {
  SignOut,
  Loading,
}
