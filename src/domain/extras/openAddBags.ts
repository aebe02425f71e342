/*
 * Gathers what the page for adding bags needs for one journey, then opens that page. The bags and
 * the airports load at the same time, and the screen opens only when both have arrived. If either
 * load fails, the caller gets the error and the traveller stays on the current page.
 */
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { getAirports } from '../reference/airports';
import { getSelectedPassengerKeys, isInCheckIn } from './changeExtras';
import { loadJourneyBags } from './journeyBags';

interface BagsToAdd {
  /** The session's booking. */
  booking: Booking;
  journeyKey: string;
  isChangeFlightFlow?: boolean;
  passedJourneyKeys?: readonly string[];
  isBookingChanged?: boolean;
}

/** Lets the traveller add bags on a journey of the session's booking. */
export async function openAddBags({
  booking,
  journeyKey,
  isChangeFlightFlow = false,
  passedJourneyKeys = [],
  isBookingChanged = false,
}: BagsToAdd): Promise<void> {
  const inCheckIn = isInCheckIn();
  // Read before the loads start, because `loadJourneyBags` needs the keys.
  const passengerKeys = getSelectedPassengerKeys(booking);
  const [bags, airports] = await Promise.all([
    loadJourneyBags({ booking, journeyKey, passengerKeys, isChangeFlightFlow }),
    getAirports(),
  ]);
  openScreen(NavigationIdentifier.AddBagsScreen, {
    bags,
    airports,
    inCheckIn,
    isChangeFlightFlow,
    passedJourneyKeys,
    isBookingChanged,
  });
}
