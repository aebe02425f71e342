import type { RouteSearchCriteria } from '@/model/records';

/** "Toronto, ON (YYZ)", or the code alone where the city has no name in the phone's language. */
export const getAirportText = ({ city, code }: RouteSearchCriteria) =>
  city ? `${city} (${code})` : `(${code})`;
