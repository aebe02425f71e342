/*
 * Tests how a member's address is shown in one line, how its postal code is written and compared,
 * which countries and provinces the pickers list, and which errors a form reports. The functions
 * are called directly with small addresses, and only the sorting cases set the phone's language.
 */
import type { NavitaireUserAddress } from '../records/navitaireUser';
import { findAddressErrors } from './addressForm';
import {
  getChangedAddressFields,
  getUserAddressFormattedPostalCode,
  getUserFormattedFullAddress,
} from './memberAddresses';
import { getCountryList, getProvinceList } from './places';

/**
 * Not a default address and without a street, so on its own it tests both fallbacks: to the first
 * address in the list, and from the street to the place.
 */
const address = { default: false, city: 'Ottawa', provinceState: 'ON', postalCode: 'k1a0b1' };

// The default address wins although it comes second, and its empty `lineTwo` leaves no trailing
// comma. The place shows the postal code as stored, "k1a0b1", without formatting it.
test.each<[string, NavitaireUserAddress[] | undefined, string | undefined]>([
  ['is undefined without addresses', undefined, undefined],
  [
    'shows the street of the default address',
    [address, { default: true, lineOne: '1 Elm St', lineTwo: '' }],
    '1 Elm St',
  ],
  ['shows the place if there is no street', [address], 'Ottawa, ON, k1a0b1'],
  [
    'shows province and postal code if there is no city either',
    [{ ...address, city: undefined }],
    'ON, k1a0b1',
  ],
  ['is undefined if the address is empty', [{ default: true, lineOne: '', city: '' }], undefined],
])('the address in one line %s', (_which, addresses, expected) => {
  expect(getUserFormattedFullAddress(addresses)).toBe(expected);
});

// "K1A 0B1" does not match the pattern that inserts the space, so it does not get a second one.
test.each([
  ['CA', 'k1a0b1', 'K1A 0B1'],
  ['CA', 'K1A 0B1', 'K1A 0B1'],
  ['US', '20500-0003', '20500-0003'],
  ['GB', 'sw1a1aa', 'SW1A1AA'],
  ['CA', '', undefined],
])('in %s the postal code "%s" is shown as "%s"', (countryCode, postalCode, expected) => {
  expect(getUserAddressFormattedPostalCode({ countryCode, postalCode })).toBe(expected);
});

test.each([
  ['CA', 'k1a0b1', 'K1A0B1'],
  ['GB', 'SW1A 1AA', 'SW1A1AA'],
  ['US', '12345 6789', '123456789'],
])(
  'in %s, spaces and capitals in a postal code do not count as a change',
  (countryCode, postalCode, sent) => {
    const known = { ...address, countryCode, postalCode, lineTwo: 'Unit 2' };
    // The known address has no `lineOne` and the entered one is empty, which must count as equal.
    const entered = { ...known, lineOne: '', postalCode: sent };
    expect(getChangedAddressFields(known, entered)).toEqual({});
    // Clearing "Unit 2" is a real change and has to be reported as an empty text, not dropped.
    expect(getChangedAddressFields(known, { ...entered, lineTwo: '' })).toEqual({ lineTwo: '' });
  },
);

test('pickers offer every country, the United States and Canada first, and their provinces', () => {
  const codes = getCountryList().map(({ value }) => value);
  expect(codes.slice(0, 3)).toEqual(['US', 'CA', 'AF']);
  // The two countries moved to the front must not appear again further down.
  expect(new Set(codes).size).toBe(codes.length);
  // A given list of codes replaces the full one, and an unknown code stays in it with an empty
  // label.
  expect(getCountryList(['FR', '??'])).toEqual([
    { label: 'France', value: 'FR' },
    { label: '', value: '??' },
  ]);
  expect([getProvinceList('CA').length, getProvinceList('US').length]).toEqual([13, 56]);
  expect(getProvinceList('FR')).toEqual([]);
});

// Accented letters sort beside their plain forms: Åland follows Afghanistan, and Île comes before
// Manitoba. A plain comparison of character codes would put both after Z.
test.each([
  ['English', 'en-CA', 'Canada, Afghanistan, Åland Islands', 'British Columbia, Manitoba'],
  ['French', 'fr-CA', 'Canada, Afghanistan, Afrique du Sud', 'Île-du-Prince-Édouard, Manitoba'],
])('places are sorted by their %s names', (_language, locale, countries, provinces) => {
  Object.assign(globalThis.brevanPhone!, { locale, appState: 'active' });
  const write = (list: { label: string }[]) => list.map(({ label }) => label).join(', ');
  // Joining the labels makes this check that the names are direct neighbours, not just present.
  expect(write(getCountryList())).toContain(countries);
  expect(write(getProvinceList('CA'))).toContain(provinces);
});

test('all errors of an address are shown at once', () => {
  const form = { lineOne: '', lineTwo: '', city: '', provinceState: '' };
  // `toEqual` ignores undefined properties, so the valid country needs no entry. "20500" is a
  // valid form in the United States but not in Canada.
  expect(findAddressErrors({ ...form, countryCode: 'CA', postalCode: '20500' })).toEqual({
    lineOne: 'editAddress.streetAddress.error',
    city: 'editAddress.city.error',
    provinceState: 'editAddress.province.error',
    postalCode: 'editAddress.postalCode.invalidCAFormat.error',
  });
});
