export enum EditAccountInformationModal {
  /** Explains what the phone number is used for. */
  PhoneNumber,
  Loading,
  EmailExistsError,
}
