import type {
  MarketsGraphResponse,
  PassengerTypesGraphResponse,
  SsrGroupsGraphResponse,
  SsrsGraphResponse,
} from '@/cache';

import { operation } from './registry';

/** Each of these lists comes whole, in the language of the culture, such as "fr-CA". */
interface CultureVariables {
  cultureCode: string;
}

/** The stations between which the airline flies. */
export const GetMarketV2BusinessModel = operation<MarketsGraphResponse, CultureVariables>(
  /* GraphQL */ `
    query Marketv2BusinessModel($cultureCode: String!) {
      q0: resourceMarketsv2(
        query: { activeOnly: false, cultureCode: $cultureCode, itemCount: 10000, startIndex: 0 }
      ) {
        values {
          earliestCheckInFrom
          earliestCheckInTo
          inActive
          includesTaxesAndFees
          latestCheckInTo
          latestCheckInFrom
          locationCode
          locationType
          travelLocationCode
          travelLocationType
          travelLocationsRequired
        }
        eTag
        expiration
      }
    }
  `,
);

/** How old a passenger of each type may be. */
export const PassengerTypeBusinessModel = operation<
  { q0: { values: PassengerTypesGraphResponse | null } | null },
  CultureVariables
>(/* GraphQL */ `
  query PassengerTypeBusinessModel($cultureCode: String!) {
    q0: resourcePassengerTypes(
      query: { activeOnly: true, cultureCode: $cultureCode, itemCount: 10000, startIndex: 0 }
    ) {
      values {
        allowed
        inActive
        maximumAge
        minimumAge
        name
        nonAdult
        passengerTypeCode
        typeIndicator
      }
      eTag
      expiration
    }
  }
`);

export const SsrBusinessModel = operation<
  { resourceSsrs: { values: SsrsGraphResponse | null } | null },
  CultureVariables
>(/* GraphQL */ `
  query SsrBusinessModel($cultureCode: String!) {
    resourceSsrs(
      query: { activeOnly: true, cultureCode: $cultureCode, itemCount: 10000, startIndex: 0 }
    ) {
      values {
        allowed
        boardingZone
        feeCode
        inActive
        limitPerPassenger
        name
        ruleSetName
        seatMapCode
        seatRestriction
        ssrCode
        ssrNestCode
        ssrType
        traceQueueCode
        unitValue
      }
      eTag
      expiration
    }
  }
`);

/** Which SSRs are bags and which are meals. */
export const SsrGroupBusinessModel = operation<
  { resourceSsrGroups: { values: SsrGroupsGraphResponse | null } | null },
  CultureVariables
>(/* GraphQL */ `
  query SsrGroupBusinessModel($cultureCode: String!) {
    resourceSsrGroups(
      query: { activeOnly: true, cultureCode: $cultureCode, itemCount: 10000, startIndex: 0 }
    ) {
      values {
        ssrs {
          ssrCode
          ssrGroupCode
        }
        inActive
        name
        ssrGroupCode
      }
      eTag
      expiration
    }
  }
`);
