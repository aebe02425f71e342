/*
 * Expands a short table into complete member records. A row holds only what differs between
 * members, and `createMembers` derives numbers and addresses from it, fills in common defaults and
 * lets the optional changes of the row override the result. The table is built once on loading,
 * while the records are built anew on each call.
 */
import type { Gender } from '../airline/codes';
import { createKey } from '../airline/keys';
import type { Member } from '../airline/member';
import { serializeTime } from '../airline/time';
import { LAST_NAME } from './people';

/**
 * Shared by all members, as no row overrides it.
 */
const PASSWORD = 'Brevan123';

/**
 * Values go by position, so a row with `changes` but no `emailName` must put `undefined` in
 * between.
 */
type MemberRow = [
  digit: string,
  first: string,
  gender: Gender,
  levelCode: string,
  points: number,
  story: string,
  emailName?: string,
  changes?: Partial<Member>,
];

/**
 * Members of all tiers. The first names of the first five begin with the letter of their tier. `npm start` prints the first two.
 */
const MEMBER_ROWS: MemberRow[] = [
  ['3', 'Kim', 'XX', 'KDO', 18_000, 'Six trips, Kaddo tier'],
  ['1', 'Bea', 'Female', 'BAS', 0, 'Basic tier'],
  ['2', 'Tom', 'Male', 'TVN', 4200, 'Tovin tier'],
  ['4', 'Mia', 'Female', 'MRW', 41_500, 'Merrow tier'],
  ['5', 'Zoe', 'Female', 'ZLN', 120_000, 'Zalen tier'],
  [
    '6',
    'Lee',
    'Male',
    'BAS',
    300,
    'A "+" in the e-mail address, no postal address',
    'lee+travel',
    { addresses: [] },
  ],
  [
    '7',
    'Noa',
    'Female',
    'BAS',
    700,
    'Signs in by member number. No gender, language, telephone number or document',
    undefined,
    {
      userName: '7777777777',
      gender: null,
      preferredCultureCode: null,
      phoneNumbers: [],
      documents: [],
    },
  ],
  [
    '8',
    'Gus',
    'Male',
    'BAS',
    900,
    'An American whose passport has expired',
    undefined,
    {
      nationality: 'US',
      residentCountry: 'US',
      documents: [
        {
          documentKey: createKey('DOC'),
          isDefault: true,
          documentTypeCode: 'P',
          number: '512345678',
          issuedByCode: 'US',
          nationality: 'US',
          birthCountry: 'US',
          expirationDate: '2024-06-30T00:00:00',
          name: { first: 'Gus', last: LAST_NAME },
        },
      ],
    },
  ],
];

/**
 * `now` only affects the passport, which expires on 30 June four years ahead (month 5 is June):
 * any date in 2025 gives 2029. The changes are spread last and replace whole fields, so the single
 * expired passport of Gus replaces both default documents. They are cloned so that editing a
 * member does not alter the table for the next call. Without changes the spread adds nothing.
 */
export function createMembers(now: Date): Member[] {
  return MEMBER_ROWS.map(
    ([digit, first, gender, levelCode, pointBalance, story, emailName, changes]) => {
      // Serves as the user name too, unless the changes set another. The row of Lee gives
      // `lee+travel`, while Kim falls back to `kim`.
      const emailAddress = `${emailName ?? first.toLowerCase()}@brevan.test`;
      // The digit also fills the telephone and document numbers, so it must be a single character
      // and differ in each row. For 3 the member number is 3333333333, which is also the pattern
      // Noa's user name follows with her 7.
      const customerNumber = digit.repeat(10);
      return {
        userKey: createKey('USER'),
        userName: emailAddress,
        password: PASSWORD,
        customerNumber,
        story,
        name: { first, last: LAST_NAME },
        gender,
        dateOfBirth: '1988-03-14T00:00:00',
        nationality: 'CA',
        residentCountry: 'CA',
        preferredCultureCode: 'en-CA',
        program: {
          levelCode,
          pointBalance,
          currentYearQualifyingPoints: Math.round(pointBalance / 3),
          createdDate: '2021-06-01T00:00:00',
        },
        emails: [{ key: createKey('EMAIL'), email: emailAddress, isDefault: true }],
        phoneNumbers: [
          {
            key: createKey('PHONE'),
            type: 'Mobile',
            number: `416555${digit.repeat(4)}`,
            isDefault: true,
          },
        ],
        addresses: [
          {
            key: createKey('ADDRESS'),
            isDefault: true,
            addressTypeCode: 'H',
            lineOne: `${digit}0 Harbour Street`,
            city: 'Toronto',
            provinceState: 'ON',
            postalCode: 'M5J2L7',
            countryCode: 'CA',
          },
        ],
        documents: [
          {
            documentKey: createKey('DOC'),
            isDefault: true,
            documentTypeCode: 'P',
            number: `GA${digit.repeat(6)}`,
            issuedByCode: 'CA',
            nationality: 'CA',
            birthCountry: 'CA',
            expirationDate: serializeTime(new Date(Date.UTC(now.getUTCFullYear() + 4, 5, 30))),
            name: { first, last: LAST_NAME },
          },
          {
            documentKey: createKey('DOC'),
            isDefault: true,
            documentTypeCode: 'K',
            number: `TT${digit.repeat(7)}`,
            issuedByCode: 'US',
            birthCountry: 'CA',
            name: { first, last: LAST_NAME },
          },
        ],
        ...structuredClone(changes),
      };
    },
  );
}
