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
  isPhoneNumberValid,
  isUserNameValid,
  isValidEmail,
  isValidPassword,
  readDateOfBirth,
  writeDateOfBirth,
} from './personalData';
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
