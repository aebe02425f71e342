export enum CarryOnBaggageModal {
  /** Says which bundle includes the passenger's bag. */
  Information = 'information',
}
