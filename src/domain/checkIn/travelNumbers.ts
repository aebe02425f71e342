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

/** The numbers that a passenger may have besides passports, at most one of each type. */
type TravelNumberType = Exclude<TravelDocumentType, TravelDocumentType.Passport>;

/** All Canadian travel numbers begin with this prefix, so travellers enter them without it. */
export const CANADIAN_TRAVELLER_NUMBER_PREFIX = 'CAN';

interface Kind {
  issuedByCode: CountryCode;
  /**
   * The airline requires a country of birth with some numbers. Travellers do not enter theirs, so the issuing country is sent.
   */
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

/** The requests that change the documents of a passenger, or of a lap infant. */
export const getDocumentRequests = ({ isInfant }: CheckInPassenger) =>
  isInfant ? INFANT_REQUESTS : PASSENGER_REQUESTS;

/** The number as travellers enter it, without its prefix. Empty if the passenger has none. */
export function getTravelNumber(passenger: CheckInPassenger, type: TravelNumberType): string {
  const number = findDocument(passenger, type)?.number ?? '';
  const { prefix } = KINDS[type];
  return number.startsWith(prefix) ? number.slice(prefix.length) : number;
}

/**
 * The request that saves the entered number, or deletes the existing one if `typed` is empty. Undefined if there is nothing to
 * change.
 */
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

/** The last one counts: a number without a key cannot be changed, so a new one is added after it. */
const findDocument = ({ travelDocuments }: CheckInPassenger, type: TravelNumberType) =>
  travelDocuments.findLast(({ documentTypeCode }) => documentTypeCode === type);
