/*
 * Describes two response bodies: a station with its time zone code, and a time zone with its
 * variations over time.
 */
import { type Accepted, list, nullable, number, object, text } from './format';

const stationDataResponseSchema = object({
  stationCode: text,
  locationDetails: object({ timeZoneCode: text, countryCode: nullable(text) }),
});

export const stationResponseSchema = object({ data: stationDataResponseSchema });
export interface StationResponse extends Accepted<typeof stationResponseSchema> {}

/**
 * A variation must have a start, but its `endUtc` may be null, so code cannot rely on a closed
 * period.
 */
export const timeZoneResponseSchema = object({
  data: object({
    timeZoneCode: text,
    standardVariation: number,
    timeZoneVariations: list(object({ startUtc: text, endUtc: nullable(text), variation: number })),
  }),
});
export interface TimeZoneResponse extends Accepted<typeof timeZoneResponseSchema> {}
