/*
 * Lists of markets, passenger types, services and service groups are derived from the static data
 * of the airline and served in pages. Each list is built once, when the module loads, and
 * `createListResolver` wraps it in a resolver that cuts out the requested part. World and session
 * play no role, so each caller gets the same answer. A service without an entry in `SSR_PRICES` is
 * listed under its code as name, and without a fee code.
 */
import { SSR_PRICES } from '../../../data/prices';
import { SSR_GROUPS } from '../../../data/ssrs';
import { ROUTES } from '../../../data/timetable';

/** The airline sells flights to this station, but not from it. */
const ONE_WAY_STATION = 'YJT';

/**
 * The schema requires both numbers, so no default is needed. It also accepts `activeOnly` and
 * `cultureCode`, which do not affect the result.
 */
interface ResourceQuery {
  query: { startIndex: number; itemCount: number };
}

/** The routes, passenger types and services that the airline offers. All are active, and named only in English. */
export const resourceResolvers = {
  resourceMarketsv2: createListResolver(
    ROUTES.filter(({ carrierCode }) => carrierCode === 'QB').map(({ stations }) => ({
      locationCode: stations[0],
      locationType: 'Station',
      travelLocationCode: stations[1],
      travelLocationType: 'Station',
      travelLocationsRequired: stations[1] === ONE_WAY_STATION ? 'FromTravel' : 'BothTravel',
      includesTaxesAndFees: true,
      inActive: false,
    })),
  ),

  resourcePassengerTypes: createListResolver([
    { passengerTypeCode: 'ADT', name: 'Adult', minimumAge: 12, nonAdult: false },
    { passengerTypeCode: 'CHD', name: 'Child', minimumAge: 2, maximumAge: 11, nonAdult: true },
  ]),

  resourceSsrs: createListResolver(
    Object.values(SSR_GROUPS)
      .flat()
      .map(ssrCode => ({
        ssrCode,
        name: SSR_PRICES[ssrCode]?.detail ?? ssrCode,
        feeCode: SSR_PRICES[ssrCode]?.feeCode,
        allowed: true,
        inActive: false,
      })),
  ),

  resourceSsrGroups: createListResolver(
    Object.entries(SSR_GROUPS).map(([ssrGroupCode, ssrCodes]) => ({
      ssrGroupCode,
      name: ssrGroupCode,
      inActive: false,
      ssrs: ssrCodes.map(ssrCode => ({ ssrCode, ssrGroupCode })),
    })),
  ),
};

/**
 * Must stay a function declaration: `resourceResolvers` calls it while the module loads, before
 * this point is reached, and a `const` would not be initialized yet.
 */
function createListResolver(values: readonly object[]) {
  // `itemCount` is a length, not an end position: a start of 2 and a count of 3 give the elements
  // 2, 3 and 4. A page beyond the end is shorter or empty, not an error, and the total is not
  // reported.
  return ({ query: { startIndex, itemCount } }: ResourceQuery) => ({
    values: values.slice(startIndex, startIndex + itemCount),
  });
}

/**
 * Fields that the lists above do not contain, such as `eTag` and `expiration`, resolve to null
 * when queried. They can be declared without data because they are nullable.
 */
export const RESOURCE_TYPES = /* GraphQL */ `
  input Input_ResourceQuery {
    activeOnly: Boolean
    cultureCode: String
    itemCount: Int!
    startIndex: Int!
  }

  type Markets {
    values: [Market!]
    eTag: String
    expiration: String
  }

  type Market {
    locationCode: String
    locationType: String
    travelLocationCode: String
    travelLocationType: String
    travelLocationsRequired: TravelLocationsRequired
    earliestCheckInFrom: Int
    earliestCheckInTo: Int
    latestCheckInFrom: Int
    latestCheckInTo: Int
    includesTaxesAndFees: Boolean
    inActive: Boolean
  }

  enum TravelLocationsRequired {
    BothTravel
    FromTravel
    None
    ToTravel
  }

  type PassengerTypes {
    values: [PassengerType!]
    eTag: String
    expiration: String
  }

  type PassengerType {
    passengerTypeCode: String
    name: String
    minimumAge: Int
    maximumAge: Int
    nonAdult: Boolean
    typeIndicator: String
    allowed: Boolean
    inActive: Boolean
  }

  type Ssrs {
    values: [Ssr!]
    eTag: String
    expiration: String
  }

  type Ssr {
    ssrCode: String
    ssrNestCode: String
    ssrType: String
    name: String
    feeCode: String
    limitPerPassenger: Int
    unitValue: Int
    ruleSetName: String
    seatMapCode: String
    seatRestriction: String
    traceQueueCode: String
    boardingZone: Int
    allowed: Boolean
    inActive: Boolean
  }

  type SsrGroups {
    values: [SsrGroup!]
    eTag: String
    expiration: String
  }

  type SsrGroup {
    ssrGroupCode: String
    name: String
    inActive: Boolean
    ssrs: [GroupedSsr!]
  }

  type GroupedSsr {
    ssrCode: String
    ssrGroupCode: String
  }
`;
