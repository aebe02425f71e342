import { mapNavitaireUserAddressResponseToMemory, mapNavitaireUserResponseToMemory } from '@/cache';
import type { AddressType, NavitairePhoneType } from '@/model/enumerations';
import type { NavitaireUser, NavitaireUserAddress, PassengerName } from '@/model/records';
import {
  checked,
  navitaireUserAddressDataResponseSchema,
  navitaireUserResponseSchema,
} from '@/model/responses';

import type { ServiceRequest } from '../request/baseQuery';
import { path } from '../request/path';
import { navitaireApi } from './navitaireApi';

export interface PersonChange {
  name?: { middle?: string };
  details?: {
    dateOfBirth?: string;
    preferredCultureCode?: string;
    nationality?: string;
    residentCountry?: string;
  };
}

/** The saved entry becomes the default, which the app shows. */
interface Default {
  default: true;
}

export interface MemberEmailBody extends Default {
  email: string;
}

export interface MemberPhoneNumberBody extends Default {
  type: NavitairePhoneType;
  number: string;
}

interface MemberAddressBody extends Default, Omit<NavitaireUserAddress, 'default' | 'key'> {}

interface NewMemberAddressBody extends MemberAddressBody {
  addressTypeCode: AddressType;
}

/** Changes one of the member's e-mail addresses, phone numbers or addresses. */
export interface MemberEntryChange<Body> {
  /** The entry's key. */
  path: string;
  body: Body;
}

interface PasswordChange {
  currentPassword: string;
  newPassword: string;
}

export interface UserNameChange {
  userKey: string;
  body: { username: string };
}

export interface NewMember {
  username: string;
  password: string;
  person: {
    /** The type for travellers. */
    type: 1;
    name: PassengerName;
    details: {
      /** A number from `getGenderIdentifier`. */
      gender: number;
      dateOfBirth?: string;
      preferredCultureCode?: string;
    };
    emailAddresses: (MemberEmailBody & { type: 'P' })[];
    phoneNumbers: MemberPhoneNumberBody[];
    addresses: NewMemberAddressBody[];
  };
}

function changeIn(list: 'emails' | 'phoneNumbers' | 'addresses') {
  return ({ path: key, body }: MemberEntryChange<unknown>): ServiceRequest => ({
    url: path`v1/user/person/${list}/${key}`,
    method: 'PATCH',
    body,
  });
}

export const { endpoints: accountEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    getNavitaireUser: build.query<NavitaireUser, void>({
      query: () => ({ url: 'v1/user/person' }),
      transformResponse: checked(navitaireUserResponseSchema, mapNavitaireUserResponseToMemory),
    }),

    getNavitaireUserAddresses: build.query<NavitaireUserAddress[], void>({
      query: () => ({ url: 'v1/user/person/addresses' }),
      transformResponse: checked(
        navitaireUserAddressDataResponseSchema,
        mapNavitaireUserAddressResponseToMemory,
      ),
    }),

    patchNavitaireUser: build.mutation<unknown, PersonChange>({
      query: body => ({ url: 'v1/user/person', method: 'PATCH', body }),
    }),

    patchNavitaireUserEmail: build.mutation<unknown, MemberEntryChange<MemberEmailBody>>({
      query: changeIn('emails'),
    }),

    patchNavitaireUserPhoneNumber: build.mutation<
      unknown,
      MemberEntryChange<MemberPhoneNumberBody>
    >({
      query: changeIn('phoneNumbers'),
    }),

    postNavitaireUserPhoneNumber: build.mutation<unknown, MemberPhoneNumberBody>({
      query: body => ({ url: 'v1/user/person/phoneNumbers', method: 'POST', body }),
    }),

    createUserAddress: build.mutation<unknown, NewMemberAddressBody>({
      query: body => ({ url: 'v1/user/person/addresses', method: 'POST', body }),
    }),

    patchNavitaireUserAddresses: build.mutation<unknown, MemberEntryChange<MemberAddressBody>>({
      query: changeIn('addresses'),
    }),

    postPasswordChange: build.mutation<unknown, PasswordChange>({
      query: ({ currentPassword, newPassword }) => ({
        url: 'v3/user/password/change',
        method: 'POST',
        body: { NewPassword: newPassword, CurrentPassword: currentPassword },
      }),
    }),

    /** Changes the member's user name. */
    patchNavitaireUserByUserKey: build.mutation<unknown, UserNameChange>({
      query: ({ userKey, body }) => ({ url: path`v1/users/${userKey}`, method: 'PATCH', body }),
    }),

    /** Creates a member. Pass `throwSignUpError` to `change`. */
    postNavitaireUser: build.mutation<unknown, NewMember>({
      query: body => ({ url: 'v1/user', method: 'POST', body }),
    }),
  }),
});
