import type { TextKey } from '@/localization';
import { formatIsoDay, parseAsUtc } from '@/model/dates';
import { CountryCode, TravelDocumentType } from '@/model/enumerations';
import type { TravelDocument } from '@/model/records';
import { getDefaultPassport, isValidPassportNo, isValidRedressNo } from '@/model/validation';

import type { SessionUser } from '../account/memberSession';
import type { CheckInPassenger } from './checkInPassengers';
import { getDay, isSamePerson } from './personalInfoForm';
import { getTravelNumber } from './travelNumbers';

/** Countries are given by their codes. Fields that are not known yet are empty or undefined. */
export interface PassportForm {
  countryOfIssuance: string;
  expirationDate?: Date;
  passportNumber: string;
  nationality: string;
  countryOfResidence: string;
  redressNumber: string;
}

type PassportFormErrors = { [Field in keyof PassportForm]?: TextKey };

/** The app accepts only passports of these countries. Passengers with another passport have to check in at the airport. */
export const COUNTRIES_OF_ISSUANCE: readonly string[] = [CountryCode.US, CountryCode.CA];

type Member = Pick<SessionUser, 'firstName' | 'lastName' | 'dateOfBirth' | 'residentCountry'>;

interface InitialPassportFacts {
  passenger: CheckInPassenger;
  /** The member who is signed in, who may not be the passenger. */
  member?: Member;
  memberDocuments: readonly TravelDocument[];
}

/**
 * The initial values of the passport step. If the passenger is the signed-in member, a passport or redress number that the
 * booking lacks comes from their profile.
 */
export function getInitialPassportForm(known: InitialPassportFacts): PassportForm {
  const { travelDocuments } = known.passenger;
  const member = isSamePerson(known.passenger, known.member) ? known.member : undefined;
  const memberDocuments = member ? known.memberDocuments : [];

  // A passport of another country is added after the existing ones, so the last passport was entered last.
  const passport =
    travelDocuments.findLast(hasNumberOfType(TravelDocumentType.Passport)) ??
    getDefaultPassport(memberDocuments);
  const redressNumber =
    getTravelNumber(known.passenger, TravelDocumentType.RedressNumber) ||
    memberDocuments.find(hasNumberOfType(TravelDocumentType.RedressNumber))?.number;
  return {
    countryOfIssuance: passport?.issuedByCode ?? '',
    expirationDate: passport?.expirationDate ? parseAsUtc(passport.expirationDate) : undefined,
    passportNumber: passport?.number ?? '',
    nationality: passport?.nationality ?? '',
    countryOfResidence: member ? (member.residentCountry ?? '') : CountryCode.CA,
    redressNumber: redressNumber ?? '',
  };
}

const hasNumberOfType =
  (type: TravelDocumentType) =>
  ({ documentTypeCode, number }: Pick<TravelDocument, 'documentTypeCode' | 'number'>) =>
    documentTypeCode === type && !!number;

/** `departure` is in the local time of the station. */
export function findPassportErrors(
  form: PassportForm,
  departure: string | undefined,
): PassportFormErrors {
  const { countryOfIssuance, nationality, countryOfResidence, redressNumber } = form;
  return {
    countryOfIssuance: findMissingError(countryOfIssuance),
    expirationDate: findExpiryError(form, departure),
    passportNumber: findPassportNumberError(form),
    nationality: findMissingError(nationality),
    countryOfResidence: findMissingError(countryOfResidence),
    redressNumber:
      redressNumber === '' || isValidRedressNo(redressNumber)
        ? undefined
        : 'checkInPassportInfo.redressNumber.error',
  };
}

const findMissingError = (value: unknown): TextKey | undefined =>
  value ? undefined : 'checkInPassportInfo.fieldRequired.error';

function findExpiryError(
  { expirationDate }: PassportForm,
  departure: string | undefined,
): TextKey | undefined {
  if (!expirationDate) return findMissingError(expirationDate);
  return formatIsoDay(expirationDate) > getDay(departure)
    ? undefined
    : 'checkInPassportInfo.expiryDate.error';
}

function findPassportNumberError(form: PassportForm): TextKey | undefined {
  const { countryOfIssuance, passportNumber } = form;
  if (!passportNumber) return findMissingError(passportNumber);
  if (!COUNTRIES_OF_ISSUANCE.includes(countryOfIssuance)) {
    return 'checkInPassportInfo.verifyPassportNumber.error';
  }
  return isValidPassportNo(passportNumber, countryOfIssuance)
    ? undefined
    : 'checkInPassportInfo.invalidPassportNumber.error';
}
