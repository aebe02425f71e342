export enum TravelIDModal {
  /** Explains what a known traveller number is. */
  TravellerNo,
  /** Explains what a redress number is. */
  RedressNo,
  Loading,
}
