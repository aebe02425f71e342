/*
 * Turns a stored member into the shape that responses use, with other names for keys and default
 * flags and table lookups for gender and phone type. The address builder is exported too, so a
 * single address looks the same as one within a member.
 */
import { GENDERS, PHONE_TYPES } from '../../airline/codes';
import type { Member } from '../../airline/member';

export function buildMemberResponse(member: Member) {
  const { name, customerNumber, program, emails, phoneNumbers, addresses } = member;
  const { nationality, residentCountry, dateOfBirth, preferredCultureCode } = member;
  const { levelCode, ...points } = program;
  // A member without a gender keeps the empty value, because `&&` skips the lookup.
  return {
    name,
    customerNumber,
    programs: [{ default: true, programLevelCode: levelCode, ...points }],
    details: {
      gender: member.gender && GENDERS[member.gender],
      nationality,
      residentCountry,
      dateOfBirth,
      preferredCultureCode,
    },
    emailAddresses: emails.map(({ key, isDefault, email }) => ({
      personEmailKey: key,
      default: isDefault,
      email,
    })),
    phoneNumbers: phoneNumbers.map(({ key, isDefault, type, number }) => ({
      personPhoneNumberKey: key,
      default: isDefault,
      type: PHONE_TYPES[type],
      number,
    })),
    addresses: addresses.map(buildMemberAddressResponse),
  };
}

export function buildMemberAddressResponse({
  key,
  isDefault,
  ...address
}: Member['addresses'][number]) {
  return { ...address, personAddressKey: key, default: isDefault };
}
