export {
  getPaymentMethodCode,
  PaymentCardValidationErrors,
  validateCardCVV,
  validateCardExpirationDate,
  validateCardHolderName,
  validateCardNumber,
} from './paymentCards';
export {
  isDateOfBirthValid,
  isEmailValid,
  isFirstNameValid,
  isLastNameValid,
  isMiddleNameValid,
  isUserNameValid,
  isValidPassword,
  readDateOfBirth,
  writeDateOfBirth,
} from './personalData';
export { editPhoneNumber, isPhoneNumberValid, readPhoneNumber } from './phoneNumbers';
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
