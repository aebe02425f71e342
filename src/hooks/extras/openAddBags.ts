import { RoleCode } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { withOwnBooking } from '../bookings/ownBooking';
import { setRoleAsync } from '../businessRules/roles';

/** Lets the traveller add bags for everybody on a journey of the booking in state, outside of a check-in. */
export async function openAddBags(booking: Booking, journeyKey: string): Promise<void> {
  await withOwnBooking(booking, () => setRoleAsync(RoleCode.Pnrmod));
  openScreen(NavigationIdentifier.AddBagsScreen, {
    booking,
    bookingSnapshot: { committedSnapshot: booking, changeFlightSnapshot: booking },
    journeyKey,
    selectedJourneyIndex: booking.journeys.findIndex(it => it.journeyKey === journeyKey),
    selectedPaxKeys: booking.passengers.flatMap(({ passengerKey }) => passengerKey ?? []),
    isChangeFlightFlow: false,
  });
}
