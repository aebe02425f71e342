import { getPassengerKeys, isRestrictedBasedOnFlightStatus } from '@/model/bookings';
import type { FlightStatus } from '@/model/enumerations';
import { TravellerFacingError } from '@/model/errors';
import type { Booking, BookingJourney, SsrByJourney, SsrDetail, SsrInfo } from '@/model/records';

import { retrieveBagsSsrAvailabilityAsync } from './ssrAvailability';
import { fetchSsrInfoAsync } from './ssrInfo';

export class NoAvailableSsrsException extends TravellerFacingError {
  override name = 'NoAvailableSsrsException';

  constructor() {
    super({
      title: 'customizeYourTrip.bagsDisabledModal.title',
      message: 'customizeYourTrip.bagsDisabledModal.body',
    });
  }
}

/**
 * The bags that the passengers of the session's booking can still buy for a journey. Call this in a step of
 * `withExpectedBooking`. Throws `NoAvailableSsrsException` if there are none.
 */
export async function getPassengerSsrAvailability(
  booking: Booking,
  { journeyKey }: BookingJourney,
): Promise<SsrByJourney> {
  const offers = await fetchOffers(booking);
  const [onJourney, ...others] = offers.filter(offer => offer.journeyKey === journeyKey);
  if (!onJourney || others.length > 0) {
    throw new Error('ssrAvailabilityByJourneyKeys must only have one element');
  }
  if (!areSsrsAvailable([onJourney])) throw new NoAvailableSsrsException();
  return onJourney;
}

/** The first of these journeys with bags on sale. Usually uses the response that `getPassengerSsrAvailability` has stored. */
export async function findJourneyWithBags(
  booking: Booking,
  journeys: readonly BookingJourney[],
): Promise<BookingJourney | undefined> {
  const offers = await fetchOffers(booking);
  return journeys.find(({ journeyKey }) =>
    areSsrsAvailable(offers.filter(offer => offer.journeyKey === journeyKey)),
  );
}

async function fetchOffers(booking: Booking): Promise<readonly SsrByJourney[]> {
  const { journeySsrs } = await retrieveBagsSsrAvailabilityAsync(
    await fetchSsrInfoAsync(),
    getPassengerKeys(booking),
    booking.recordLocator,
  );
  return journeySsrs;
}

/** Whether bags can be added to a journey of the session's booking. */
export async function areBagsSsrsAvailableAsync(
  ssrInfo: SsrInfo,
  journeyKey: string | undefined,
  flightStatus: FlightStatus | undefined,
  recordLocator: string | undefined,
): Promise<boolean> {
  if (isRestrictedBasedOnFlightStatus(flightStatus)) return false;
  const { journeySsrs } = await retrieveBagsSsrAvailabilityAsync(ssrInfo, [], recordLocator);
  return areSsrsAvailable(journeySsrs.filter(offer => offer.journeyKey === journeyKey));
}

/**
 * Whether any of these SSRs can still be sold. If the airline has only a limited number of some SSRs, at least one of those must be
 * left.
 */
export function areSsrsAvailable(places: readonly { ssrs: SsrDetail[] }[]): boolean {
  const counted = places.filter(({ ssrs }) => ssrs.some(ssr => ssr.inventoryControlled));
  if (counted.length === 0) return places.some(({ ssrs }) => ssrs.length > 0);
  return counted.some(({ ssrs }) => ssrs.some(({ available = 0 }) => available > 0));
}
