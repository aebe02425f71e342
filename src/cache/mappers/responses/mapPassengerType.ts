import type { PassengerTypeAgeRange } from '@/model/records';

import { itemsOf, pick, type Sparse } from './sparseResponses';

/** The `values` of the passenger-type query. */
export type PassengerTypesGraphResponse = Sparse<PassengerTypeAgeRange[]>;

export function mapPassengerTypeResponseToMemory(
  types: PassengerTypesGraphResponse | null | undefined,
): PassengerTypeAgeRange[] {
  return itemsOf(types).map(type => pick(type, 'passengerTypeCode', 'minimumAge', 'maximumAge'));
}
