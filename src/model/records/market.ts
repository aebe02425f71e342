import { CachePropertyType as Type, record, type RecordOf } from './record';

/** Two stations between which the airline sells flights. */
export const market = record('Market', {
  travelLocationCode: Type.OptionalString,
  locationCode: Type.OptionalString,
  /** A `TravelLocationsRequired`. */
  travelLocationsRequired: Type.OptionalInt,
});
export interface Market extends RecordOf<typeof market> {}
