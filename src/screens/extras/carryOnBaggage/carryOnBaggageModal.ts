export enum CarryOnBaggageModal {
  /** With which bundle a passenger's bag has come. */
  Information = 'information',
}
