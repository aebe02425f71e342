/*
 * Builds the people and contacts that the sandbox's stories put into bookings. A story describes a
 * person only as far as it matters, and `createPassenger` lays that description over a set of
 * defaults to get a complete passenger, from whom `createContact` can then take a name and
 * customer number. Passports and the birth dates of children and infants are counted from the
 * `now` that the caller passes in, so they fit whenever the sandbox starts.
 */
import type { Contact, Infant, Passenger, TravelDocument } from '../airline/booking';
import { createKey } from '../airline/keys';
import type { Member } from '../airline/member';
import { DAY, serializeTime } from '../airline/time';

export const LAST_NAME = 'Reed';

const ADULT_BORN = '1986-09-21T00:00:00';

/** `createPassenger` adds what is missing, such as the key and the documents. */
export type Person = Partial<Passenger> & { name: Passenger['name'] };

/**
 * The details are spread last, so they win over the name that is built here.
 */
export function adult(first: string, details: Partial<Passenger> = {}): Person {
  return { name: { first, last: LAST_NAME }, ...details };
}

export function child(first: string, now: Date): Person {
  // Leap days are not counted, so this is a day or two short of seven calendar years and the child
  // is still six.
  return adult(first, { typeCode: 'CHD', dateOfBirth: serializeDay(now, -7 * 365) });
}

export function lapInfant(first: string, now: Date): Infant {
  const name = { first, last: LAST_NAME };
  return {
    name,
    gender: 'Female',
    dateOfBirth: serializeDay(now, -300),
    documents: [passport(name, now)],
    fees: [],
  };
}

export function createPersonFromMember(member: Member): Person {
  return {
    name: { ...member.name },
    gender: member.gender ?? undefined,
    dateOfBirth: member.dateOfBirth,
    customerNumber: member.customerNumber,
    programLevel: member.program.levelCode,
  };
}

/**
 * The person is spread last, so what it brings replaces a default as a whole: a list of documents
 * takes the place of the passport instead of joining it.
 */
export function createPassenger(person: Person, number: number, now: Date): Passenger {
  return {
    passengerKey: `P-${number}`,
    typeCode: 'ADT',
    gender: 'Female',
    dateOfBirth: ADULT_BORN,
    residentCountry: 'CA',
    customerNumber: null,
    programLevel: null,
    screening: 'Clear',
    fees: [],
    addresses: [{ addressKey: createKey('ADDRESS'), ...HOME, phone: '+1 (416) 555-0100' }],
    documents: [passport(person.name, now)],
    infant: null,
    ...person,
  };
}

export function createContact({ name, customerNumber }: Passenger, typeCode: string): Contact {
  return {
    typeCode,
    name: { ...name },
    customerNumber,
    emailAddress: `${name.first.toLowerCase()}@brevan.test`,
    phoneNumbers: [
      { type: 'Home', number: '+1 (416) 555-0100' },
      { type: 'Mobile', number: '4165550101' },
    ],
    address: { ...HOME },
    cultureCode: 'en-CA',
    sourceOrganization: null,
    companyName: null,
    distributionOption: 2,
    notificationPreference: 1,
  };
}

/**
 * The functions above may use this constant although it stands below them, because they read it
 * only when they are called, after the module has loaded.
 */
const HOME = {
  lineOne: '12 Harbour Street',
  city: 'Toronto',
  provinceState: 'ON',
  postalCode: 'M5J2L7',
  countryCode: 'CA',
};

/**
 * Each passport has the same number, so tell documents apart by their key. The name is copied, so
 * a later change to the passenger's name does not reach the document.
 */
function passport(name: Passenger['name'], now: Date): TravelDocument {
  return {
    documentKey: createKey('DOC'),
    documentTypeCode: 'P',
    number: 'GA123456',
    issuedByCode: 'CA',
    nationality: 'CA',
    birthCountry: 'CA',
    issuedDate: serializeDay(now, -700),
    expirationDate: serializeDay(now, 1500),
    name: { ...name },
  };
}

/**
 * Negative days lie in the past. The first ten characters are the date, and the time of day is
 * replaced by midnight.
 */
function serializeDay(now: Date, daysAhead: number): string {
  return `${serializeTime(new Date(now.getTime() + daysAhead * DAY)).slice(0, 10)}T00:00:00`;
}
