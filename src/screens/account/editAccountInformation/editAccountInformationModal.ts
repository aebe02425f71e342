export enum EditAccountInformationModal {
  /** What a telephone number is used for. */
  PhoneNumber,
  Loading,
  EmailExistsError,
}
