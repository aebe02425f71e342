import type { Gender, Language, NavitairePhoneType } from '../enumerations/passengers';

/** What somebody has entered so far to become a member. It holds a password: never log or store it. */
export interface SignUpAccountInformation {
  email?: string;
  password?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  /** The day at midnight, without an offset. */
  dateOfBirth?: string;
  gender?: Gender;
  preferredLanguage?: Language;
  streetAddress?: string;
  addressLine2?: string;
  city?: string;
  /** Codes. */
  country?: string;
  province?: string;
  postalCode?: string;
  phoneNumber?: string;
  phoneType?: NavitairePhoneType;
}
