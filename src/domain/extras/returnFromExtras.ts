import { buildBookingDetailsParams } from '@/model/bookings';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { hasSameContents } from '../bookings/compareBookings';
import { getSavedBooking } from '../bookings/savedBooking';
import { openSelectedFlights } from '../changeFlight/openSelectedFlights';
import { loadTripExtras } from '../checkIn/tripExtras';
import { isInCheckIn } from './changeExtras';

interface ExtrasResult {
  /** The session's booking, as it was last read. */
  booking: Booking;
  /** If false, the booking details show the booking with its unsaved changes. */
  isSaved: boolean;
  isChangeFlightFlow: boolean;
}

/** Returns to the page from which seats and bags were opened. */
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

/** If the traveller has undone all changes, the saved booking is shown. */
function isUnchanged(booking: Booking): boolean {
  const saved = getSavedBooking(booking.recordLocator);
  return !!saved && hasSameContents(saved, booking);
}
