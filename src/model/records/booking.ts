import { CachePropertyType as Type, dictionaryOf, record, type RecordOf } from './record';

const bookingBreakdownJourney = record('BookingBreakdownJourney', {
  totalPoints: Type.OptionalDouble,
});
export interface BookingBreakdownJourney extends RecordOf<typeof bookingBreakdownJourney> {}

export const bookingBreakdown = record('BookingBreakdown', {
  balanceDue: Type.OptionalDouble,
  pointsBalanceDue: Type.OptionalDouble,
  authorizedBalanceDue: Type.OptionalDouble,
  /** Anything but 0 marks a booking that was paid with loyalty points. */
  totalPoints: { type: Type.Double, default: 0 },
  /** By journey key. */
  journeys: dictionaryOf(bookingBreakdownJourney),
});
export interface BookingBreakdown extends RecordOf<typeof bookingBreakdown> {}
