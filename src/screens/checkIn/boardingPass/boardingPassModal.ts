export enum BoardingPassModal {
  /** The phone has no wallet. */
  Info,
  Loading,
}
