import { CountryCode, TravelDocumentType } from '@/model/enumerations';

import {
  createInfantTravelDocument,
  createPassengerTravelDocument,
  deleteInfantTravelDocument,
  deletePassengerTravelDocument,
  patchInfantTravelDocument,
  patchPassengerTravelDocument,
} from '../passengers/passengerTravelDocuments';
import type { CheckInPassenger } from './checkInPassengers';

/** The numbers that somebody may have besides a passport: at most one of each kind. */
type TravelNumberType = Exclude<TravelDocumentType, TravelDocumentType.Passport>;

/** All Canadian travel numbers begin with it, so nobody types it. */
export const CANADIAN_TRAVELLER_NUMBER_PREFIX = 'CAN';

interface Kind {
  issuedByCode: CountryCode;
  /** Nobody is asked for theirs. With some numbers the airline wants one all the same. */
  birthCountry?: CountryCode;
  prefix: string;
}

const KINDS: Record<TravelNumberType, Kind> = {
  [TravelDocumentType.CanadianTravelNumber]: {
    issuedByCode: CountryCode.CA,
    birthCountry: CountryCode.CA,
    prefix: CANADIAN_TRAVELLER_NUMBER_PREFIX,
  },
  [TravelDocumentType.KnownTravellerNumber]: {
    issuedByCode: CountryCode.US,
    birthCountry: CountryCode.US,
    prefix: '',
  },
  [TravelDocumentType.RedressNumber]: { issuedByCode: CountryCode.US, prefix: '' },
};

const PASSENGER_REQUESTS = {
  create: createPassengerTravelDocument,
  patch: patchPassengerTravelDocument,
  remove: deletePassengerTravelDocument,
};
const INFANT_REQUESTS = {
  create: createInfantTravelDocument,
  patch: patchInfantTravelDocument,
  remove: deleteInfantTravelDocument,
};

/** What changes the documents of a passenger, or of an infant. */
export const getDocumentRequests = ({ isInfant }: CheckInPassenger) =>
  isInfant ? INFANT_REQUESTS : PASSENGER_REQUESTS;

/** As it is typed. Empty for none. */
export function getTravelNumber(passenger: CheckInPassenger, type: TravelNumberType): string {
  const number = findDocument(passenger, type)?.number ?? '';
  const { prefix } = KINDS[type];
  return number.startsWith(prefix) ? number.slice(prefix.length) : number;
}

/** What to ask of the airline so that the passenger has the number that was typed, unless it is so already. */
export function getTravelNumberChange(
  passenger: CheckInPassenger,
  type: TravelNumberType,
  typed: string,
): (() => Promise<unknown>) | undefined {
  if (typed === getTravelNumber(passenger, type)) return undefined;

  const { passengerKey = '', dateOfBirth } = passenger;
  const { create, patch, remove } = getDocumentRequests(passenger);
  const { prefix, ...issue } = KINDS[type];
  const number = prefix + typed;
  const travelDocumentKey = findDocument(passenger, type)?.passengerTravelDocumentKey;
  if (!travelDocumentKey) {
    if (!typed) return undefined;
    const { firstName: first = '', middleName: middle, lastName: last = '' } = passenger;
    const name = { first, middle, last };
    const body = { documentTypeCode: type, ...issue, number, name, dateOfBirth };
    return () => create({ passengerKey, body });
  }
  const keys = { passengerKey, travelDocumentKey };
  return () => (typed ? patch({ ...keys, body: { number } }) : remove(keys));
}

/** One without a key cannot be changed: then another one was added behind it. */
const findDocument = ({ travelDocuments }: CheckInPassenger, type: TravelNumberType) =>
  travelDocuments.findLast(({ documentTypeCode }) => documentTypeCode === type);
