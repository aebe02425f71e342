import { RoleCode } from '@/model/enumerations';
import { takeSnapshot } from '@/model/questions';
import type { Booking } from '@/model/records';
import { getCheckIn, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { withOwnBooking } from '../bookings/ownBooking';
import { setRoleAsync } from '../businessRules/roles';

/** Lets the traveller add bags for everybody on a journey of the booking in state. */
export async function openAddBags(booking: Booking, journeyKey: string): Promise<void> {
  await withOwnBooking(booking, () => setRoleAsync(RoleCode.Pnrmod));
  // A check-in may have changed the booking since it was saved.
  const { bookingSnapshot } = getCheckIn(reduxStore.getState());
  openScreen(NavigationIdentifier.AddBagsScreen, {
    booking,
    bookingSnapshot: bookingSnapshot ?? takeSnapshot(booking),
    journeyKey,
    selectedJourneyIndex: booking.journeys.findIndex(it => it.journeyKey === journeyKey),
    selectedPaxKeys: booking.passengers.flatMap(({ passengerKey }) => passengerKey ?? []),
    isChangeFlightFlow: false,
  });
}
