export enum BoardingPassModal {
  /** Says that the phone has no wallet. */
  Info,
  Loading,
}
