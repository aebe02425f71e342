import { isPassiveJourney } from '@/model/bookings';
import type { Booking, UserTrip } from '@/model/records';

/** Whether all trips of the retrieved booking are already on the traveller's list. */
export function isListed(
  trips: readonly UserTrip[],
  journeyKeys: readonly string[],
  recordLocators: readonly string[],
): boolean {
  return trips.every(
    ({ journeyKey, booking }) =>
      journeyKeys.includes(journeyKey) && recordLocators.includes(booking.recordLocator ?? ''),
  );
}

/** Whether the outbound trip is missing in `trips`, because it was flown some days ago. */
export function isOutboundOver({ journeys }: Booking, trips: readonly UserTrip[]): boolean {
  const outbound = journeys.find(journey => !isPassiveJourney(journey));
  return !trips.some(({ journeyKey }) => journeyKey === outbound?.journeyKey);
}
