import { type Accepted, flag, list, nullable, number, object, sparse, text } from './format';
import { addressFields, travelDocumentFields } from './personalFields';

const navitaireUserAddressResponseSchema = object({
  default: flag,
  personAddressKey: nullable(text),
  ...addressFields,
});
export interface NavitaireUserAddressResponse extends Accepted<
  typeof navitaireUserAddressResponseSchema
> {}

export const navitaireUserAddressDataResponseSchema = object({
  data: nullable(list(navitaireUserAddressResponseSchema)),
});
export interface NavitaireUserAddressDataResponse extends Accepted<
  typeof navitaireUserAddressDataResponseSchema
> {}

const program = object({
  default: flag,
  programLevelCode: nullable(text),
  pointBalance: number,
  currentYearQualifyingPoints: number,
  createdDate: nullable(text),
});

const email = object({ email: text, default: flag, personEmailKey: nullable(text) });

const phone = object({
  number: text,
  type: number,
  default: flag,
  personPhoneNumberKey: nullable(text),
});

export const navitaireUserResponseSchema = object({
  data: object({
    name: sparse({ first: text, middle: text, last: text, suffix: text, title: text }),
    customerNumber: nullable(text),
    programs: nullable(list(program)),
    addresses: nullable(list(navitaireUserAddressResponseSchema)),
    emailAddresses: nullable(list(email)),
    phoneNumbers: nullable(list(phone)),
    details: sparse({
      nationality: text,
      residentCountry: text,
      gender: number,
      preferredCultureCode: text,
      dateOfBirth: text,
    }),
  }),
});
export interface NavitaireUserResponse extends Accepted<typeof navitaireUserResponseSchema> {}

export const travelDocumentsResponseSchema = object({
  data: nullable(
    list(
      object({
        default: flag,
        ...travelDocumentFields,
        personTravelDocumentKey: nullable(text),
      }),
    ),
  ),
});
export interface TravelDocumentsResponse extends Accepted<typeof travelDocumentsResponseSchema> {}
