import type { Address, Name, PhoneNumber, TravelDocument } from './booking';
import type { Gender } from './codes';

/** A loyalty member: one person, known to the reservation system as a user. */
export interface Member {
  userKey: string;
  /** An e-mail address or the customer number. */
  userName: string;
  password: string;
  customerNumber: string;
  /** Who this is, for the developer. */
  story: string;
  name: Name;
  gender: Gender;
  dateOfBirth: string | null;
  nationality: string | null;
  residentCountry: string | null;
  preferredCultureCode: string;
  program: {
    levelCode: string;
    pointBalance: number;
    currentYearQualifyingPoints: number;
    createdDate: string;
  };
  emails: { key: string; email: string; isDefault: boolean }[];
  phoneNumbers: (PhoneNumber & { key: string; isDefault: boolean })[];
  addresses: (Address & { key: string; isDefault: boolean; addressTypeCode: string })[];
  documents: (TravelDocument & { isDefault: boolean })[];
}
