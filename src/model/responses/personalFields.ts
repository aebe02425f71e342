import { nullable, text } from './format';

/** The fields that the addresses of members and of passengers have in common. */
export const addressFields = {
  lineOne: nullable(text),
  lineTwo: nullable(text),
  lineThree: nullable(text),
  countryCode: nullable(text),
  provinceState: nullable(text),
  city: nullable(text),
  postalCode: nullable(text),
};

export const travelDocumentFields = {
  documentTypeCode: text,
  issuedByCode: nullable(text),
  birthCountry: nullable(text),
  nationality: nullable(text),
  expirationDate: nullable(text),
  number: nullable(text),
  issuedDate: nullable(text),
};
