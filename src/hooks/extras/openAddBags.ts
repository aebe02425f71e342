import type { Booking } from '@/model/records';
import { getCheckIn, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { getAirports } from '../reference/airports';
import { loadJourneyBags } from './journeyBags';

interface BagsToAdd {
  /** As it is in state. */
  booking: Booking;
  journeyKey: string;
  isChangeFlightFlow?: boolean;
  passedJourneyKeys?: readonly string[];
  isBookingChanged?: boolean;
}

/** Lets the traveller add bags on a journey: for everybody, or for those who check in. */
export async function openAddBags({
  booking,
  journeyKey,
  isChangeFlightFlow = false,
  passedJourneyKeys = [],
  isBookingChanged = false,
}: BagsToAdd): Promise<void> {
  const { inCheckIn, selectedPaxKeys } = getCheckIn(reduxStore.getState());
  const passengerKeys = inCheckIn
    ? selectedPaxKeys
    : booking.passengers.flatMap(({ passengerKey }) => passengerKey ?? []);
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
