import { CachePropertyType as Type, listOf, optional, record, type RecordOf } from './record';

const navitaireUserProgram = record('NavitaireUserProgram', {
  default: Type.Bool,
  /** Read it with `getBrevanProgramLevel`. */
  programLevelCode: Type.OptionalString,
  pointBalance: Type.Int,
  currentYearQualifyingPoints: Type.Int,
  /** When the member joined. */
  createdDate: Type.OptionalString,
});
const navitaireUserAddress = record('NavitaireUserAddress', {
  default: Type.Bool,
  lineOne: Type.OptionalString,
  lineTwo: Type.OptionalString,
  lineThree: Type.OptionalString,
  provinceState: Type.OptionalString,
  postalCode: Type.OptionalString,
  city: Type.OptionalString,
  countryCode: Type.OptionalString,
  key: Type.OptionalString,
});
export interface NavitaireUserAddress extends RecordOf<typeof navitaireUserAddress> {}

const navitaireUserBasicInformation = record('NavitaireUserBasicInformation', {
  nationality: Type.OptionalString,
  residentCountry: Type.OptionalString,
  /** A `Gender`, unlike the gender numbers of a booking's passengers. */
  gender: Type.OptionalInt,
  /** A `Language`. */
  preferredLanguage: Type.OptionalInt,
  dateOfBirth: Type.OptionalString,
});
export interface NavitaireUserBasicInformation extends RecordOf<
  typeof navitaireUserBasicInformation
> {}

const navitairePhone = record('NavitairePhone', {
  number: Type.OptionalString,
  /** A `NavitairePhoneType`. */
  type: Type.OptionalInt,
  key: Type.OptionalString,
});
const navitaireEmail = record('NavitaireEmail', {
  address: Type.OptionalString,
  key: Type.OptionalString,
});
/** The signed-in member's profile in the reservation system. */
export const navitaireUser = record('NavitaireUser', {
  firstName: Type.OptionalString,
  middleName: Type.OptionalString,
  lastName: Type.OptionalString,
  suffix: Type.OptionalString,
  title: Type.OptionalString,
  customerNumber: Type.OptionalString,
  programs: listOf(navitaireUserProgram),
  addresses: listOf(navitaireUserAddress),
  details: optional(navitaireUserBasicInformation),
  phone: optional(navitairePhone),
  email: optional(navitaireEmail),
});
export interface NavitaireUser extends RecordOf<typeof navitaireUser> {}

/** One of the travel documents in the member's profile. */
export interface TravelDocument {
  default: boolean;
  /** A `TravelDocumentType`, or a code that is missing there. */
  documentTypeCode: string;
  issuedByCode?: string;
  birthCountry?: string;
  nationality?: string;
  expirationDate?: string;
  number?: string;
  issuedDate?: string;
  personTravelDocumentKey?: string;
}
