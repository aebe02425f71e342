/** How a fare stands, beside its name. */
export enum FareTag {
  PriceTag,
  PurchasedTag,
  SoldOutTag,
  RebookedTag,
  /** Nothing tells its price, but it can be chosen. */
  NoTag,
  /** The flight's only fare, so there is nothing to set it apart from. */
  PurchasedAndOneFareTag,
}
