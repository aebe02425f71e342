import type { Booking, BookingJourney, SsrByJourney } from '@/model/records';

import { initializeBagsSsrAvailability } from './ssrAvailability';
import { fetchSsrInfoAsync } from './ssrInfo';

/**
 * The bags that everybody in the booking in state can still buy for a journey, as part of a step of `withOwnBooking`.
 * Fails when there are none.
 */
export async function getPassengerSsrAvailability(
  { passengers, recordLocator }: Booking,
  journey: BookingJourney,
): Promise<SsrByJourney> {
  const passengerKeys = passengers.flatMap(({ passengerKey }) => passengerKey ?? []);
  const ssrInfo = await fetchSsrInfoAsync();
  return initializeBagsSsrAvailability(journey, ssrInfo, passengerKeys, recordLocator);
}
