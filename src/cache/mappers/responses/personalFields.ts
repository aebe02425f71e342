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

/** What all travel documents have, besides their type. */
export const TRAVEL_DOCUMENT_FIELDS = [
  'issuedByCode',
  'birthCountry',
  'nationality',
  'expirationDate',
  'number',
  'issuedDate',
] as const;
