import type { Gender } from '../airline/codes';
import { newKey } from '../airline/keys';
import type { Member } from '../airline/member';
import { timeText } from '../airline/time';
import { LAST_NAME } from './people';

const PASSWORD = 'Brevan123';

type Tier = [
  digit: string,
  first: string,
  gender: Gender,
  levelCode: string,
  points: number,
  story: string,
];

/** One of each; the first letter of the name is the tier's. The first ones are shown at the start. */
const TIERS: Tier[] = [
  ['3', 'Kim', 'XX', 'KDO', 18_000, 'Six trips, Kaddo tier'],
  ['1', 'Bea', 'Female', 'BAS', 0, 'Basic tier'],
  ['2', 'Tom', 'Male', 'TVN', 4200, 'Tovin tier'],
  ['4', 'Mia', 'Female', 'MRW', 41_500, 'Merrow tier'],
  ['5', 'Zoe', 'Female', 'ZLN', 120_000, 'Zalen tier'],
];

export function createMembers(now: Date): Member[] {
  return TIERS.map(([digit, first, gender, levelCode, pointBalance, story]) => {
    const emailAddress = `${first.toLowerCase()}@brevan.test`;
    const customerNumber = digit.repeat(10);
    return {
      userKey: newKey('USER'),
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
      emails: [{ key: newKey('EMAIL'), email: emailAddress, isDefault: true }],
      phoneNumbers: [
        {
          key: newKey('PHONE'),
          type: 'Mobile',
          number: `416555${digit.repeat(4)}`,
          isDefault: true,
        },
      ],
      addresses: [
        {
          key: newKey('ADDRESS'),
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
          documentKey: newKey('DOC'),
          isDefault: true,
          documentTypeCode: 'P',
          number: `GA${digit.repeat(6)}`,
          issuedByCode: 'CA',
          nationality: 'CA',
          birthCountry: 'CA',
          expirationDate: timeText(new Date(Date.UTC(now.getUTCFullYear() + 4, 5, 30))),
          name: { first, last: LAST_NAME },
        },
        {
          documentKey: newKey('DOC'),
          isDefault: true,
          documentTypeCode: 'K',
          number: `TT${digit.repeat(7)}`,
          issuedByCode: 'US',
          birthCountry: 'CA',
          name: { first, last: LAST_NAME },
        },
      ],
    };
  });
}
