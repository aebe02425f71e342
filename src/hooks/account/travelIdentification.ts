import type { TextKey } from '@/localization';
import { DateFormatVariant, getFormattedDate, readInUtc, writeDay } from '@/model/dates';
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

/** What members can tell of their papers. Countries are codes; what is not known is empty. */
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

export function readTravelIdentification(
  user: NavitaireUser | undefined,
  documents: readonly TravelDocument[],
): TravelIdentification {
  const passport = findShownDocument(documents, TravelDocumentType.Passport);
  const findNumber = (type: TravelDocumentType) => findShownDocument(documents, type)?.number ?? '';
  return {
    nationality: user?.details?.nationality ?? '',
    countryOfResidence: user?.details?.residentCountry ?? '',
    passportNumber: passport?.number ?? '',
    expirationDate: passport?.expirationDate ? writeDay(readInUtc(passport.expirationDate)) : '',
    countryOfIssuance: passport?.issuedByCode ?? '',
    knownTravellerNumber: findNumber(TravelDocumentType.KnownTravellerNumber),
    redressNumber: findNumber(TravelDocumentType.RedressNumber),
  };
}

/** Of several ones of a type. */
export const findShownDocument = (
  documents: readonly TravelDocument[],
  type: TravelDocumentType,
) =>
  type === TravelDocumentType.Passport
    ? getDefaultPassport(documents)
    : documents.find(({ documentTypeCode }) => documentTypeCode === type);

/** A passport's last day counts as over. */
export const hasExpired = (expirationDate: string): boolean =>
  expirationDate <= getFormattedDate(clock.now(), DateFormatVariant.ISO8601ShortDate, true);

export function findTravelIdentificationErrors(form: TravelIdentification) {
  const { passportNumber, expirationDate, knownTravellerNumber, redressNumber } = form;
  const unless = (isValid: boolean, error: TextKey) => (isValid ? undefined : error);
  return {
    nationality: unless(
      isValidCountrySelection(form.nationality),
      'addTravelId.nationalityMissing',
    ),
    countryOfResidence: unless(
      isValidCountrySelection(form.countryOfResidence),
      'addTravelId.countryOfResidenceMissing',
    ),
    passportNumber:
      unless(passportNumber !== '', 'addTravelId.passportNumberMissing') ??
      unless(
        isValidPassportNo(passportNumber, form.countryOfIssuance),
        'addTravelId.passportNumberInvalid',
      ),
    expirationDate: unless(!hasExpired(expirationDate), 'addTravelId.expiryDateInvalid'),
    countryOfIssuance: unless(
      isValidCountrySelection(form.countryOfIssuance),
      'addTravelId.countryOfIssuanceMissing',
    ),
    knownTravellerNumber: unless(
      knownTravellerNumber === '' || isValidTravellerNo(knownTravellerNumber),
      'addTravelId.travellerNoInvalid',
    ),
    redressNumber: unless(
      redressNumber === '' || isValidRedressNo(redressNumber),
      'addTravelId.redressNoInvalid',
    ),
  };
}
