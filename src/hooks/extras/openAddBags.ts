import { RoleCode } from '@/model/enumerations';
import { takeSnapshot } from '@/model/questions';
import type { Booking } from '@/model/records';
import { getCheckIn, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { getSavedBooking, withOwnBooking } from '../bookings/ownBooking';
import { setRoleAsync } from '../businessRules/roles';

/** Lets the traveller add bags on a journey of the booking in state: for everybody, or for those who check in. */
export async function openAddBags(booking: Booking, journeyKey: string): Promise<void> {
  await withOwnBooking(booking, () => setRoleAsync(RoleCode.Pnrmod));
  const { inCheckIn, selectedPaxKeys } = getCheckIn(reduxStore.getState());
  openScreen(NavigationIdentifier.AddBagsScreen, {
    booking,
    bookingSnapshot: takeSnapshot(getSavedBooking(booking.recordLocator) ?? booking),
    journeyKey,
    selectedJourneyIndex: booking.journeys.findIndex(it => it.journeyKey === journeyKey),
    selectedPaxKeys: inCheckIn
      ? selectedPaxKeys
      : booking.passengers.flatMap(({ passengerKey }) => passengerKey ?? []),
    isChangeFlightFlow: false,
  });
}
