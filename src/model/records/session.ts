import { CachePropertyType as Type, optional, record, type RecordOf } from './record';

export const sessionDefaults = record('SessionDefaults', {
  hasSeenHomepage: { type: Type.Bool, default: false },
  /** The phone may be registered with the airline, but its notifications are not turned on yet. */
  isRegistrationUnfinished: Type.OptionalBool,
});
export interface SessionDefaults extends RecordOf<typeof sessionDefaults> {}

/** Marks a journey whose downgrade dialog has been shown. */
export const sessionBookingInfo = record('SessionBookingInfo', {
  journeyKey: Type.String,
});

/** Marks a trip that the traveller has added, but about which this phone does not get notifications yet. */
export const missingSubscription = record('MissingSubscription', {
  recordLocator: Type.String,
});

const routeSearchCriteria = record('RouteSearchCriteria', {
  /** The airport's code. */
  code: Type.String,
  name: Type.OptionalString,
  stateCode: Type.OptionalString,
  country: Type.OptionalString,
  city: Type.OptionalString,
});
export interface RouteSearchCriteria extends RecordOf<typeof routeSearchCriteria> {}

export const flightSearchQuery = record('FlightSearchQuery', {
  /** In milliseconds since 1970. */
  date: Type.Double,
  /** "ByNumber" or "ByRoute". */
  type: Type.String,
  /** The flight number of a search "ByNumber". */
  carrierIdentifier: Type.OptionalString,
  departure: optional(routeSearchCriteria),
  arrival: optional(routeSearchCriteria),
});
export interface FlightSearchQuery extends RecordOf<typeof flightSearchQuery> {}
