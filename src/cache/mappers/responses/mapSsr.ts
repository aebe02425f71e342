import { SsrTypeEnum } from '@/model/enumerations';
import type { Ssr, SsrAvailability, SsrDetail, SsrGroup } from '@/model/records';
import type { BookingSsrsAvailabilityResponse } from '@/model/responses';
import { mapRecordValues } from '@/model/utilities';

import { mapMarketInformationToMemory } from './mapMarketInformation';
import { itemsOf, pick, type Sparse } from './sparseResponses';

/** The `values` of the SSR query. */
export type SsrsGraphResponse = Sparse<Ssr[]>;

/** The `values` of the SSR group query. */
export type SsrGroupsGraphResponse = Sparse<SsrGroup[]>;

export function mapSsrResponseToMemory(ssrs: SsrsGraphResponse | null | undefined): Ssr[] {
  return itemsOf(ssrs).map(ssr => pick(ssr, 'ssrCode'));
}

export function mapSsrGroupResponseToMemory(
  groups: SsrGroupsGraphResponse | null | undefined,
): SsrGroup[] {
  return itemsOf(groups).map(group => ({
    ...pick(group, 'ssrGroupCode'),
    ssrs: mapSsrResponseToMemory(group.ssrs),
  }));
}

/** No schema has checked this response. Throws if a list is missing, so that the app does not act as if no SSR were on offer. */
export function mapBookingSsrsAvailabilityResponseToMemory({
  data,
}: {
  data: Sparse<BookingSsrsAvailabilityResponse['data']>;
}): SsrAvailability {
  return {
    journeySsrs: requireItems(data.journeySsrs).map(journey => ({
      ...pick(journey, 'journeyKey'),
      journeyDetails: mapMarketInformationToMemory(journey.journeyDetails),
      ssrs: requireItems(journey.ssrs).map(mapSsrDetail),
    })),
    segmentSsrs: requireItems(data.segmentSsrs).map(segment => ({
      ...pick(segment, 'segmentKey'),
      segmentDetails: mapMarketInformationToMemory(segment.segmentDetails),
      ssrs: requireItems(segment.ssrs).map(mapSsrDetail),
    })),
    legSsrs: requireItems(data.legSsrs).map(leg => ({
      ...pick(leg, 'legKey'),
      legDetails: mapMarketInformationToMemory(leg.legDetails),
      ssrs: requireItems(leg.ssrs).map(mapSsrDetail),
    })),
  };
}

function requireItems<Item extends object>(
  list: readonly (Item | null | undefined)[] | null | undefined,
) {
  if (!list) throw new Error('The SSRs on offer are incomplete');
  return itemsOf(list);
}

function mapSsrDetail(ssr: Sparse<SsrDetail>): SsrDetail {
  return {
    ...pick(ssr, 'ssrCode', 'feeCode', 'available', 'limitPerPassenger'),
    ssrType: ssr.ssrType ?? SsrTypeEnum.Standard,
    inventoryControlled: ssr.inventoryControlled ?? false,
    passengersAvailability: mapRecordValues(ssr.passengersAvailability ?? {}, availability =>
      pick(availability, 'ssrKey', 'price'),
    ),
  };
}
