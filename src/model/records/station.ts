import { CachePropertyType as Type, listOf, one, record, type RecordOf } from './record';

const stationLocationDetails = record('StationLocationDetails', {
  timeZoneCode: Type.String,
  countryCode: Type.OptionalString,
});
export const station = record('Station', {
  stationCode: Type.String,
  locationDetails: one(stationLocationDetails),
});
export interface Station extends RecordOf<typeof station> {}

/** A period whose offset differs from the standard one, such as daylight saving time. */
const timeZoneVariation = record('TimeZoneVariation', {
  startUtc: Type.String,
  /** Undefined if the period has no end. */
  endUtc: Type.OptionalString,
  /** The offset from UTC, in minutes. */
  variation: Type.Double,
});
export const timeZone = record('TimeZone', {
  timeZoneCode: Type.String,
  /** The offset from UTC, in minutes. */
  standardVariation: Type.Double,
  timeZoneVariations: listOf(timeZoneVariation),
});
export interface TimeZone extends RecordOf<typeof timeZone> {}
