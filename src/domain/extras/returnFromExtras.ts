import { buildBookingDetailsParams } from '@/model/bookings';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { hasSameContents } from '../bookings/compareBookings';
import { getSavedBooking } from '../bookings/savedBooking';
import { openSelectedFlights } from '../changeFlight/openSelectedFlights';
import { loadTripExtras } from '../checkIn/tripExtras';
import { isInCheckIn } from './changeExtras';

interface ExtrasResult {
  /** As it was last read in state. */
  booking: Booking;
  /** Otherwise booking details show it with what is to be paid. */
  isSaved: boolean;
  isChangeFlightFlow: boolean;
}

/** Goes back to where seats and bags were opened from. */
export async function returnFromExtras({ booking, isSaved, isChangeFlightFlow }: ExtrasResult) {
  if (isInCheckIn()) {
    await loadTripExtras();
    openScreen(NavigationIdentifier.CustomizeYourTripScreen, { paxIndex: 0 });
  } else if (isChangeFlightFlow) {
    await openSelectedFlights(booking);
  } else {
    openScreen(
      NavigationIdentifier.BookingDetailsScreen,
      buildBookingDetailsParams(booking, undefined, {
        inStateBooking: !isSaved && !isUnchanged(booking),
      }),
    );
  }
}

/** Whoever has taken everything back sees the booking as it is saved. */
function isUnchanged(booking: Booking): boolean {
  const saved = getSavedBooking(booking.recordLocator);
  return !!saved && hasSameContents(saved, booking);
}
