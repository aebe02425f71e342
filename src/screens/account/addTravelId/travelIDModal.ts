export enum TravelIDModal {
  /** What a known traveller number is. */
  TravellerNo,
  /** What a redress number is. */
  RedressNo,
  Loading,
}
