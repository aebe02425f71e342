/*
 * Declares the queries for the airline's reference lists: markets, passenger types, SSRs and SSR
 * groups. Each takes only a culture code and asks for up to 10000 items from index 0, and nothing
 * here requests a further page. The market query also asks for inactive entries, so its readers
 * have to look at `inActive`; the others request active ones only. The data is found under the
 * alias `q0` in the first two responses and under the field's own name in the other two, and the
 * response types must follow that.
 */
import type {
  MarketsGraphResponse,
  PassengerTypesGraphResponse,
  SsrGroupsGraphResponse,
  SsrsGraphResponse,
} from '@/cache';

import { operation } from './registry';

/** Each query returns its complete list, in the language of the culture code, such as "fr-CA". */
interface CultureVariables {
  /**
   * Required by each query. It takes a language tag with a hyphen, not a locale such as "fr_CA".
   */
  cultureCode: string;
}

/** The pairs of stations between which the airline flies. */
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

/** The age range of each passenger type. */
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

/**
 * The single SSRs with their limits and seat rules. The groups below refer to them by `ssrCode`.
 */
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

/** The groups of SSRs, such as bags and meals. */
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
