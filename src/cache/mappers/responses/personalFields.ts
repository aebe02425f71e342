/** The fields that the addresses of members and of passengers have in common. */
export const ADDRESS_FIELDS = [
  'lineOne',
  'lineTwo',
  'lineThree',
  'city',
  'provinceState',
  'postalCode',
  'countryCode',
] as const;

/** The fields that the travel documents of members and of passengers have in common, besides the type. */
export const TRAVEL_DOCUMENT_FIELDS = [
  'issuedByCode',
  'birthCountry',
  'nationality',
  'expirationDate',
  'number',
  'issuedDate',
] as const;
