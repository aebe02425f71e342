import { getPassengerKeys } from '@/model/questions';
import type { Booking, BookingJourney, SsrByJourney } from '@/model/records';

import {
  areSsrsAvailable,
  initializeBagsSsrAvailability,
  retrieveBagsSsrAvailabilityAsync,
} from './ssrAvailability';
import { fetchSsrInfoAsync } from './ssrInfo';

/**
 * The bags that everybody in the booking in state can still buy for a journey, as part of a step of `withOwnBooking`.
 * Fails when there are none.
 */
export async function getPassengerSsrAvailability(
  booking: Booking,
  journey: BookingJourney,
): Promise<SsrByJourney> {
  const ssrInfo = await fetchSsrInfoAsync();
  const passengerKeys = getPassengerKeys(booking);
  return initializeBagsSsrAvailability(journey, ssrInfo, passengerKeys, booking.recordLocator);
}

/** The first of some journeys for which bags are sold. It is found in the same answer. */
export async function findJourneyWithBags(
  booking: Booking,
  journeys: readonly BookingJourney[],
): Promise<BookingJourney | undefined> {
  const { journeySsrs } = await retrieveBagsSsrAvailabilityAsync(
    await fetchSsrInfoAsync(),
    getPassengerKeys(booking),
    booking.recordLocator,
  );
  return journeys.find(({ journeyKey }) =>
    areSsrsAvailable(journeySsrs.filter(it => it.journeyKey === journeyKey)),
  );
}
