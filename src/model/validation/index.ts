export {
  getPaymentMethodCode,
  PaymentCardValidationErrors,
  validateCardCVV,
  validateCardExpirationDate,
  validateCardHolderName,
  validateCardNumber,
} from './paymentCards';
export {
  formatDateOfBirth,
  isDateOfBirthValid,
  isEmailValid,
  isFirstNameValid,
  isLastNameValid,
  isMiddleNameValid,
  isUserNameValid,
  isValidPassword,
  parseDateOfBirth,
} from './personalData';
export { editPhoneNumber, isPhoneNumberValid, normalizePhoneNumber } from './phoneNumbers';
export {
  getFormattedQuiloraNumber,
  getGenderIdentifier,
  getGenders,
  getLanguages,
  getPhoneTypes,
  getPreferredCultureCode,
} from './profile';
export {
  getDefaultKnownTravellerDocument,
  getDefaultPassport,
  isValidCountrySelection,
  isValidPassportNo,
  isValidRedressNo,
  isValidTravellerNo,
} from './travelDocuments';
