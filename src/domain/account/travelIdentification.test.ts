import { formatIsoDay, parseAsUtc } from '@/model/dates';
import { TravelDocumentType } from '@/model/enumerations';
import type { TravelDocument } from '@/model/records';
import { clock } from '@/platform/clock';

import { setDeviceTimeZone } from '../../../tests/support/deviceTimeZone';
import {
  findTravelIdentificationErrors,
  getTravelIdentification,
  type TravelIdentification,
} from './travelIdentification';

const makeDocument = (documentTypeCode: string, details: Partial<TravelDocument> = {}) => ({
  documentTypeCode,
  default: false,
  ...details,
});
const { Passport, KnownTravellerNumber } = TravelDocumentType;

const valid: TravelIdentification = {
  nationality: 'FR',
  countryOfResidence: 'CA',
  passportNumber: '08AB12345',
  expirationDate: '2030-05-03',
  countryOfIssuance: 'FR',
  knownTravellerNumber: '',
  redressNumber: '',
};
const listErrors = (entered: Partial<TravelIdentification>) =>
  Object.entries(findTravelIdentificationErrors({ ...valid, ...entered }))
    .filter(([, error]) => error)
    .map(([field, error]) => `${field}: ${error?.replace('addTravelId.', '')}`);

describe.each([
  ['Pacific/Honolulu', '2030-05-02T09:59Z', '2030-05-02T10:01Z'],
  ['America/Toronto', '2030-05-02T03:59Z', '2030-05-02T04:01Z'],
  ['Pacific/Auckland', '2030-05-01T11:59Z', '2030-05-01T12:01Z'],
])('on a phone in %s', (zone, lateOnTheFirst, earlyOnTheSecond) => {
  setDeviceTimeZone(zone);
  afterEach(() => jest.restoreAllMocks());

  test('the expiry date stays the same day, both from the airline and from the date picker', () => {
    const document = makeDocument(Passport, { expirationDate: '2030-05-02T00:00:00' });
    expect(getTravelIdentification(undefined, [document]).expirationDate).toBe('2030-05-02');
    expect(formatIsoDay(new Date('2030-05-02T12:00Z'))).toBe('2030-05-02');
  });

  test('a passport has expired when its last day begins', () => {
    const now = jest.spyOn(clock, 'now').mockReturnValue(new Date(lateOnTheFirst));
    expect(listErrors({ expirationDate: '2030-05-02' })).toEqual([]);
    now.mockReturnValue(new Date(earlyOnTheSecond));
    expect(listErrors({ expirationDate: '2030-05-02' })).toEqual([
      'expirationDate: expiryDateInvalid',
    ]);
    expect(listErrors({ expirationDate: '2030-05-03' })).toEqual([]);
  });
});

test.each<[string, Partial<TravelIdentification>, string[]]>([
  [
    'an empty form',
    {
      nationality: '',
      countryOfResidence: '',
      passportNumber: '',
      expirationDate: '',
      countryOfIssuance: '',
    },
    [
      'nationality: nationalityMissing',
      'countryOfResidence: countryOfResidenceMissing',
      'passportNumber: passportNumberMissing',
      'expirationDate: expiryDateInvalid',
      'countryOfIssuance: countryOfIssuanceMissing',
    ],
  ],
  [
    "another country's passport number",
    { countryOfIssuance: 'CA' },
    ['passportNumber: passportNumberInvalid'],
  ],
  [
    'numbers that are too short',
    { knownTravellerNumber: '12345678', redressNumber: '123456' },
    ['knownTravellerNumber: travellerNoInvalid', 'redressNumber: redressNoInvalid'],
  ],
  ['valid numbers', { knownTravellerNumber: 'TT1234567', redressNumber: '1234567' }, []],
])('each field gets its own error message: %s', (_what, entered, errors) => {
  jest.spyOn(clock, 'now').mockReturnValue(parseAsUtc('2030-01-01'));
  expect(listErrors(entered)).toEqual(errors);
});

test('of several documents, the default passport and the first known traveller number are shown', () => {
  const documents = [
    makeDocument(KnownTravellerNumber, { number: 'FIRST' }),
    makeDocument(KnownTravellerNumber, { number: 'SECOND', default: true }),
    makeDocument(Passport, { number: 'OTHER' }),
    makeDocument(Passport, { number: 'DEFAULT', default: true }),
  ];
  expect(getTravelIdentification(undefined, documents)).toMatchObject({
    passportNumber: 'DEFAULT',
    knownTravellerNumber: 'FIRST',
    nationality: '',
  });
});
