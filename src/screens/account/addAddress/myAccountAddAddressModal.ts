/**
 * Names the modal of the address form; null means none is open.
 */
export enum MyAccountAddAddressModal {
  /**
   * Has the value 0, so compare the current modal with null and don't test for truthiness.
   */
  Loading,
}
