import { CountryCode } from '../enumerations/locales';
import { TravelDocumentType } from '../enumerations/passengers';
import {
  PASSPORT_NUMBER_CA_POLICY,
  PASSPORT_NUMBER_US_POLICY,
  REDRESS_NUMBER_POLICY,
  TRAVELLER_NUMBER_POLICY,
} from '../limits/patterns';
import type { TravelDocument } from '../records/navitaireUser';

/** The format is only checked for passports of the United States and Canada. Any other number must not be empty. */
export function isValidPassportNo(
  passportNumber: string,
  issuingCountry: string | undefined,
): boolean {
  switch (issuingCountry) {
    case CountryCode.US:
      return PASSPORT_NUMBER_US_POLICY.test(passportNumber);
    case CountryCode.CA:
      return PASSPORT_NUMBER_CA_POLICY.test(passportNumber);
    default:
      return passportNumber !== '';
  }
}

export const isValidTravellerNo = (travellerNumber: string) =>
  TRAVELLER_NUMBER_POLICY.test(travellerNumber);

export const isValidRedressNo = (redressNumber: string) =>
  REDRESS_NUMBER_POLICY.test(redressNumber);

export const isValidCountrySelection = (countryCode: string) => countryCode !== '';

export const getDefaultPassport = (documents: readonly TravelDocument[]) =>
  getDefaultDocument(documents, TravelDocumentType.Passport);

export const getDefaultKnownTravellerDocument = (documents: readonly TravelDocument[]) =>
  getDefaultDocument(documents, TravelDocumentType.KnownTravellerNumber);

function getDefaultDocument(
  documents: readonly TravelDocument[],
  type: TravelDocumentType,
): TravelDocument | undefined {
  const ofType = documents.filter(({ documentTypeCode }) => documentTypeCode === type);
  return ofType.find(document => document.default) ?? ofType[0];
}
