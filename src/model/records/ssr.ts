/*
 * Declares the catalogue of special services and the offers of those services on flights, each as
 * a record whose TypeScript type is derived from it. An offer is found by going from a journey,
 * segment or leg to one of its `ssrs`, and from there by passenger key to the key and price. All
 * three levels share `ssrDetail` and `marketInformation`, so a change to either reaches all of
 * them. A shape must stand above the shapes that nest it, because it is passed as a value when the
 * module loads.
 */
import {
  CachePropertyType as Type,
  dictionaryOf,
  listOf,
  one,
  optional,
  record,
  type RecordOf,
} from './record';

const ssr = record('Ssr', {
  ssrCode: Type.OptionalString,
});
export interface Ssr extends RecordOf<typeof ssr> {}

/**
 * A plain interface, not a record, so no store schema is derived from it.
 */
export interface SsrGroup {
  ssrGroupCode?: string;
  ssrs: Ssr[];
}

/** The catalogue of special services (SSRs), by SSR code. `ssrs` also contains the bags and meals. */
export const ssrInfo = record('SsrInfo', {
  ssrs: dictionaryOf(ssr),
  bagSsrs: dictionaryOf(ssr),
  mealSsrs: dictionaryOf(ssr),
});
export interface SsrInfo extends RecordOf<typeof ssrInfo> {}

/**
 * Both fields may be undefined, so an entry for a passenger does not by itself prove that there is
 * a key to sell under. A missing price is also not the same as a price of 0.
 */
const ssrOffer = record('SsrOffer', {
  /** The key under which the SSR is sold to this passenger. */
  ssrKey: Type.OptionalString,
  price: Type.OptionalDouble,
});
export interface SsrOffer extends RecordOf<typeof ssrOffer> {}

/**
 * `available` and `limitPerPassenger` may be undefined as well as 0. Compare with undefined, since
 * a truthiness test would treat the two alike.
 */
const ssrDetail = record('SsrDetail', {
  ssrCode: Type.OptionalString,
  feeCode: Type.OptionalString,
  /** A `SsrTypeEnum`. */
  ssrType: Type.Int,
  inventoryControlled: Type.Bool,
  available: Type.OptionalInt,
  limitPerPassenger: Type.OptionalInt,
  /** By passenger key. */
  passengersAvailability: dictionaryOf(ssrOffer),
});
export interface SsrDetail extends RecordOf<typeof ssrDetail> {}

const marketInformationIdentifier = record('MarketInformationIdentifier', {
  /** The flight number. */
  identifier: Type.OptionalString,
  carrierCode: Type.OptionalString,
});
/** The flight that an SSR is offered on. */
const marketInformation = record('MarketInformation', {
  destination: Type.OptionalString,
  origin: Type.OptionalString,
  departureDate: Type.OptionalString,
  identifier: optional(marketInformationIdentifier),
});
export interface MarketInformation extends RecordOf<typeof marketInformation> {}

const ssrByJourney = record('SsrByJourney', {
  journeyKey: Type.OptionalString,
  ssrs: listOf(ssrDetail),
  journeyDetails: one(marketInformation),
});
export interface SsrByJourney extends RecordOf<typeof ssrByJourney> {}

const ssrBySegment = record('SsrBySegment', {
  segmentKey: Type.OptionalString,
  ssrs: listOf(ssrDetail),
  segmentDetails: one(marketInformation),
});
const ssrByLeg = record('SsrByLeg', {
  legKey: Type.OptionalString,
  ssrs: listOf(ssrDetail),
  legDetails: one(marketInformation),
});
/**
 * The three lists are separate, and their entries name their key differently: `journeyKey`,
 * `segmentKey` or `legKey`.
 */
export const ssrAvailability = record('SsrAvailability', {
  journeySsrs: listOf(ssrByJourney),
  segmentSsrs: listOf(ssrBySegment),
  legSsrs: listOf(ssrByLeg),
});
export interface SsrAvailability extends RecordOf<typeof ssrAvailability> {}
