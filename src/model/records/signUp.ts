import type { Gender, Language, NavitairePhoneType } from '../enumerations/passengers';

/** What a guest has entered so far to become a member. It contains a password, so never log or store it. */
export interface SignUpAccountInformation {
  email?: string;
  password?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** Midnight at the start of the day, without a UTC offset. */
  dateOfBirth?: string;
  gender?: Gender;
  preferredLanguage?: Language;
  streetAddress?: string;
  addressLine2?: string;
  city?: string;
  /** The code of the country. `province` is a code, too. */
  country?: string;
  province?: string;
  postalCode?: string;
  phoneNumber?: string;
  phoneType?: NavitairePhoneType;
}
