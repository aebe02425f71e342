import type { TextKey } from '@/localization';
import { addTimespan, formatIsoDay, getDuration, parseAsUtc } from '@/model/dates';
import { type Gender, TravelDocumentType } from '@/model/enumerations';
import { CANADIAN_TRAVELLER_NUMBER_POLICY } from '@/model/limits';
import type { PassengerTypeAgeRange, TravelDocument } from '@/model/records';
import { mapIfDefined } from '@/model/utilities';
import { getDefaultKnownTravellerDocument, isValidTravellerNo } from '@/model/validation';

import type { SessionUser } from '../account/memberSession';
import type { CheckInPassenger } from './checkInPassengers';
import { CANADIAN_TRAVELLER_NUMBER_PREFIX, getTravelNumber } from './travelNumbers';

/** Fields that are not known yet are empty or undefined. */
export interface PersonalInfoForm {
  middleName: string;
  gender?: Gender;
  dateOfBirth?: Date;
  knownTravellerNumber: string;
  /** Without the prefix "CAN". */
  canadianKnownTravellerNumber: string;
}

type PersonalInfoErrors = { [Field in keyof PersonalInfoForm]?: TextKey };

export const getPersonalInfo = (passenger: CheckInPassenger): PersonalInfoForm => ({
  middleName: passenger.middleName ?? '',
  gender: passenger.gender,
  dateOfBirth: mapIfDefined(passenger.dateOfBirth, parseAsUtc),
  knownTravellerNumber: getTravelNumber(passenger, TravelDocumentType.KnownTravellerNumber),
  canadianKnownTravellerNumber: getTravelNumber(passenger, TravelDocumentType.CanadianTravelNumber),
});

type Person = Pick<SessionUser, 'firstName' | 'lastName' | 'dateOfBirth'>;

interface InitialPersonalInfoFacts {
  passenger: CheckInPassenger;
  /** The member who is signed in, who may not be the passenger. */
  member?: Person;
  memberDocuments: readonly TravelDocument[];
  isTransborder: boolean;
}

/**
 * The initial values of the personal info step. On a trip across the border, a Known Traveller Number that the booking lacks
 * comes from the member's profile, if the passenger is the member.
 */
export function getInitialPersonalInfoForm(known: InitialPersonalInfoFacts): PersonalInfoForm {
  const { passenger, member, memberDocuments, isTransborder } = known;
  const form = getPersonalInfo(passenger);
  if (form.knownTravellerNumber || !isTransborder || !isSamePerson(passenger, member)) return form;
  const { number = '' } = getDefaultKnownTravellerDocument(memberDocuments) ?? {};
  return { ...form, knownTravellerNumber: number };
}

/**
 * Compares the dates of birth too, because a parent and a child may have the same name. Before the first step, the booking may not
 * contain the passenger's date of birth. Then the name is enough.
 */
export const isSamePerson = (passenger: CheckInPassenger, member: Person | undefined) =>
  passenger.firstName === member?.firstName &&
  passenger.lastName === member?.lastName &&
  (!passenger.dateOfBirth || getDay(passenger.dateOfBirth) === getDay(member?.dateOfBirth));

interface AgeLimits {
  passenger: CheckInPassenger;
  passengerTypes: readonly PassengerTypeAgeRange[];
  /** In the local time of the station. */
  departure?: string;
}

export function findPersonalInfoErrors(
  form: PersonalInfoForm,
  limits: AgeLimits,
): PersonalInfoErrors {
  const { knownTravellerNumber, canadianKnownTravellerNumber } = form;
  const canadianNumber = CANADIAN_TRAVELLER_NUMBER_PREFIX + canadianKnownTravellerNumber;
  return {
    dateOfBirth: findDateOfBirthError(form, limits),
    knownTravellerNumber:
      knownTravellerNumber === '' || isValidTravellerNo(knownTravellerNumber)
        ? undefined
        : 'checkInPersonalInfo.knownTravellerNumber.error',
    canadianKnownTravellerNumber:
      canadianKnownTravellerNumber === '' || CANADIAN_TRAVELLER_NUMBER_POLICY.test(canadianNumber)
        ? undefined
        : 'checkInPersonalInfo.canadianKnownTravellerNumber.error',
  };
}

function findDateOfBirthError(
  { dateOfBirth }: PersonalInfoForm,
  { passenger, passengerTypes, departure }: AgeLimits,
): TextKey | undefined {
  // The date of birth of a lap infant cannot be changed here.
  if (passenger.isInfant) return undefined;
  if (!dateOfBirth) return 'checkInPersonalInfo.dateOfBirth.error.required';
  const type = passengerTypes.find(
    ({ passengerTypeCode }) => passengerTypeCode === passenger.passengerTypeCode,
  );
  if (!type || !departure) return undefined;

  const { minimumAge = 0, maximumAge = Infinity } = type;
  const birthday = parseAsUtc(formatIsoDay(dateOfBirth));
  const getAge = (day: Date) => getDuration(birthday, day).years ?? 0;
  const dayOfDeparture = parseAsUtc(getDay(departure));
  // Passengers are old enough if they reach the minimum age by the day after departure.
  if (getAge(addTimespan(dayOfDeparture, { days: 1 })) < minimumAge) {
    return 'checkInPersonalInfo.dateOfBirth.error.minimumAgeNotMet';
  }
  return getAge(dayOfDeparture) > maximumAge
    ? 'checkInPersonalInfo.dateOfBirth.errorMaximumAgeNotMet'
    : undefined;
}

/** "2030-05-02T00:00:00" becomes "2030-05-02". */
export const getDay = (date = '') => date.slice(0, 10);
