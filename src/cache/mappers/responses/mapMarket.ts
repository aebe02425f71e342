/*
 * Maps the market query's answer to pairs of locations, with the text about required travel
 * locations looked up as an enum member. A missing answer, `q0` or list of values gives no
 * markets.
 */
import { findEnumMember, TravelLocationsRequired } from '@/model/enumerations';
import type { Market } from '@/model/records';

import { itemsOf, pick, type Sparse } from './sparseResponses';

/** The data of the market query. */
export type MarketsGraphResponse = Sparse<{
  q0: {
    values: {
      travelLocationCode: string;
      locationCode: string;
      travelLocationsRequired: string;
    }[];
  };
}>;

export function mapMarketsResponseToMemory(
  data: MarketsGraphResponse | null | undefined,
): Market[] {
  return itemsOf(data?.q0?.values).map(market => ({
    ...pick(market, 'travelLocationCode', 'locationCode'),
    travelLocationsRequired: findEnumMember(
      TravelLocationsRequired,
      market.travelLocationsRequired,
    ),
  }));
}
