/** What all addresses have, whosever they are. */
export const ADDRESS_FIELDS = [
  'lineOne',
  'lineTwo',
  'lineThree',
  'city',
  'provinceState',
  'postalCode',
  'countryCode',
] as const;
