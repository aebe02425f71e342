import type { Address, Name, PhoneNumber, TravelDocument } from './booking';
import type { Gender } from './codes';
import { createKey } from './keys';
import { serializeTime } from './time';

/** A member of the loyalty program. The reservation system calls them a user. */
export interface Member {
  userKey: string;
  /** The member signs in with this: an e-mail address or the customer number. */
  userName: string;
  password: string;
  customerNumber: string;
  /** Describes the member to developers. */
  story: string;
  name: Name;
  gender: Gender | null;
  dateOfBirth: string | null;
  nationality: string | null;
  residentCountry: string | null;
  preferredCultureCode: string | null;
  program: {
    levelCode: string;
    pointBalance: number;
    currentYearQualifyingPoints: number;
    createdDate: string;
    /** Set once the member has got the enrolment bonus, so that it is credited only once. */
    hasEnrolmentBonus?: true;
  };
  emails: { key: string; email: string; isDefault: boolean }[];
  phoneNumbers: (PhoneNumber & { key: string; isDefault: boolean })[];
  addresses: (Address & { key: string; isDefault: boolean; addressTypeCode: string })[];
  documents: (TravelDocument & { isDefault: boolean })[];
}

type NewMember = Pick<
  Member,
  | 'userName'
  | 'password'
  | 'name'
  | 'gender'
  | 'dateOfBirth'
  | 'preferredCultureCode'
  | 'emails'
  | 'phoneNumbers'
  | 'addresses'
>;

/** Finds a member by customer number, user name or e-mail address. */
export function findMember(members: readonly Member[], numberOrName: string): Member | undefined {
  const wanted = numberOrName.toLowerCase();
  return members.find(({ customerNumber, userName, emails }) =>
    [customerNumber, userName, ...emails.map(({ email }) => email)].some(
      name => name.toLowerCase() === wanted,
    ),
  );
}

export function enrolMember(members: Member[], now: Date, newcomer: NewMember): void {
  const highestNumber = Math.max(...members.map(({ customerNumber }) => Number(customerNumber)));
  members.push({
    ...newcomer,
    userKey: createKey('USER'),
    customerNumber: String(highestNumber + 1),
    story: 'Joined in the app',
    nationality: null,
    residentCountry: null,
    program: {
      levelCode: 'BAS',
      pointBalance: 0,
      currentYearQualifyingPoints: 0,
      createdDate: serializeTime(now),
    },
    documents: [],
  });
}

/** Makes `chosen` the only default entry of the list. */
export function makeDefault<Entry extends { isDefault: boolean }>(
  entries: readonly Entry[],
  chosen: Entry,
): void {
  for (const entry of entries) entry.isDefault = entry === chosen;
}
