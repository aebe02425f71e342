import { nullable, text } from './format';

/** What all addresses have, whosever they are. */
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
