import type { TextKey } from '@/localization';
import { DateFormatVariant, formatIsoDay, getFormattedDate, parseAsUtc } from '@/model/dates';
import { TravelDocumentType } from '@/model/enumerations';
import type { NavitaireUser, TravelDocument } from '@/model/records';
import {
  getDefaultPassport,
  isValidCountrySelection,
  isValidPassportNo,
  isValidRedressNo,
  isValidTravellerNo,
} from '@/model/validation';
import { clock } from '@/platform/clock';

/** A member's nationality and travel documents, as they appear in a form. Countries are codes, unknown values are empty. */
export interface TravelIdentification {
  nationality: string;
  countryOfResidence: string;
  passportNumber: string;
  /** A day, such as "2030-05-02". */
  expirationDate: string;
  countryOfIssuance: string;
  knownTravellerNumber: string;
  redressNumber: string;
}

export function getTravelIdentification(
  user: NavitaireUser | undefined,
  documents: readonly TravelDocument[],
): TravelIdentification {
  const passport = findShownDocument(documents, TravelDocumentType.Passport);
  const findNumber = (type: TravelDocumentType) => findShownDocument(documents, type)?.number ?? '';
  return {
    nationality: user?.details?.nationality ?? '',
    countryOfResidence: user?.details?.residentCountry ?? '',
    passportNumber: passport?.number ?? '',
    expirationDate: passport?.expirationDate
      ? formatIsoDay(parseAsUtc(passport.expirationDate))
      : '',
    countryOfIssuance: passport?.issuedByCode ?? '',
    knownTravellerNumber: findNumber(TravelDocumentType.KnownTravellerNumber),
    redressNumber: findNumber(TravelDocumentType.RedressNumber),
  };
}

/** The document to show if the member has several of a type. */
export const findShownDocument = (
  documents: readonly TravelDocument[],
  type: TravelDocumentType,
) =>
  type === TravelDocumentType.Passport
    ? getDefaultPassport(documents)
    : documents.find(({ documentTypeCode }) => documentTypeCode === type);

/** A passport counts as expired on its last day. */
export const hasExpired = (expirationDate: string): boolean =>
  expirationDate <= getFormattedDate(clock.now(), DateFormatVariant.ISO8601ShortDate, true);

export function findTravelIdentificationErrors(form: TravelIdentification) {
  const { passportNumber, expirationDate, knownTravellerNumber, redressNumber } = form;
  const errorUnless = (isValid: boolean, error: TextKey) => (isValid ? undefined : error);
  return {
    nationality: errorUnless(
      isValidCountrySelection(form.nationality),
      'addTravelId.nationalityMissing',
    ),
    countryOfResidence: errorUnless(
      isValidCountrySelection(form.countryOfResidence),
      'addTravelId.countryOfResidenceMissing',
    ),
    passportNumber:
      errorUnless(passportNumber !== '', 'addTravelId.passportNumberMissing') ??
      errorUnless(
        isValidPassportNo(passportNumber, form.countryOfIssuance),
        'addTravelId.passportNumberInvalid',
      ),
    expirationDate: errorUnless(!hasExpired(expirationDate), 'addTravelId.expiryDateInvalid'),
    countryOfIssuance: errorUnless(
      isValidCountrySelection(form.countryOfIssuance),
      'addTravelId.countryOfIssuanceMissing',
    ),
    knownTravellerNumber: errorUnless(
      knownTravellerNumber === '' || isValidTravellerNo(knownTravellerNumber),
      'addTravelId.travellerNoInvalid',
    ),
    redressNumber: errorUnless(
      redressNumber === '' || isValidRedressNo(redressNumber),
      'addTravelId.redressNoInvalid',
    ),
  };
}
