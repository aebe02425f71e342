/** What is shown beside the name of a fare. */
export enum FareTag {
  PriceTag,
  PurchasedTag,
  SoldOutTag,
  RebookedTag,
  /** The price is not shown, because its currency is unknown. The fare can still be chosen. */
  NoTag,
  /** The traveller already has this fare, and the flight has no others, so no tag is shown. */
  PurchasedAndOneFareTag,
}
