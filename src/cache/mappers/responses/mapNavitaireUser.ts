/*
 * Maps the user's profile, addresses and travel documents. The profile is flattened on the way: of
 * several email addresses and phone numbers, the record holds the default one with its key.
 * Addresses take the same path whether they come with the profile or in an answer of their own.
 */
import { Language, mapGenderNumberToGenderEnum, NavitairePhoneType } from '@/model/enumerations';
import type { NavitaireUser, NavitaireUserAddress, TravelDocument } from '@/model/records';
import type {
  NavitaireUserAddressDataResponse,
  NavitaireUserAddressResponse,
  NavitaireUserResponse,
  TravelDocumentsResponse,
} from '@/model/responses';
import { mapIfDefined } from '@/model/utilities';
import { normalizePhoneNumber } from '@/model/validation';

import { ADDRESS_FIELDS, TRAVEL_DOCUMENT_FIELDS } from './personalFields';
import { pick } from './sparseResponses';

/**
 * The key type admits null and undefined, so a missing culture can be looked up without a check.
 * Cultures that are not listed, such as 'en-US', give no preferred language.
 */
const LANGUAGES_BY_CULTURE: ReadonlyMap<string | null | undefined, Language> = new Map([
  ['en-CA', Language.English],
  ['fr-CA', Language.French],
]);

/** The phone types that the profile form offers. */
const PHONE_TYPES = [NavitairePhoneType.Home, NavitairePhoneType.Work, NavitairePhoneType.Mobile];

export function mapNavitaireUserResponseToMemory({ data }: NavitaireUserResponse): NavitaireUser {
  const { name, details } = data;
  // Takes the first entry marked as default. There is no fallback to another entry, so a user
  // without a default has an `email` or `phone` object with undefined fields.
  const email = data.emailAddresses?.find(address => address.default);
  const phone = data.phoneNumbers?.find(number => number.default);
  // The phone type is searched for in the offered types, so another type becomes undefined while
  // the number and its key remain.
  return {
    firstName: name.first ?? undefined,
    middleName: name.middle ?? undefined,
    lastName: name.last ?? undefined,
    ...pick(name, 'suffix', 'title'),
    ...pick(data, 'customerNumber'),
    programs: (data.programs ?? []).map(program =>
      pick(
        program,
        'default',
        'programLevelCode',
        'pointBalance',
        'currentYearQualifyingPoints',
        'createdDate',
      ),
    ),
    addresses: (data.addresses ?? []).map(mapAddress),
    details: {
      ...pick(details, 'nationality', 'residentCountry', 'dateOfBirth'),
      gender: mapGenderNumberToGenderEnum(details.gender),
      preferredLanguage: LANGUAGES_BY_CULTURE.get(details.preferredCultureCode),
    },
    phone: {
      number: mapIfDefined(phone?.number, normalizePhoneNumber),
      type: PHONE_TYPES.find(type => type === phone?.type),
      key: phone?.personPhoneNumberKey ?? undefined,
    },
    email: { address: email?.email, key: email?.personEmailKey ?? undefined },
  };
}

/**
 * Goes through the same `mapAddress` as the profile, so both sources give records of the same
 * form.
 */
export function mapNavitaireUserAddressResponseToMemory({
  data,
}: NavitaireUserAddressDataResponse): NavitaireUserAddress[] {
  return (data ?? []).map(mapAddress);
}

/**
 * The address key is renamed to `key`, whereas travel documents below keep the name
 * `personTravelDocumentKey`.
 */
function mapAddress(address: NavitaireUserAddressResponse): NavitaireUserAddress {
  return {
    ...pick(address, 'default', ...ADDRESS_FIELDS),
    key: address.personAddressKey ?? undefined,
  };
}

export function mapTravelDocumentsResponseToMemory({
  data,
}: TravelDocumentsResponse): TravelDocument[] {
  return (data ?? []).map(document =>
    pick(
      document,
      'default',
      'documentTypeCode',
      ...TRAVEL_DOCUMENT_FIELDS,
      'personTravelDocumentKey',
    ),
  );
}
