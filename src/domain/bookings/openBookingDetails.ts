import { buildBookingDetailsParams } from '@/model/bookings';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

/** Shows a booking, and of it first the given journey. */
export function openBookingDetails(booking: Booking, journeyKey?: string) {
  openScreen(
    NavigationIdentifier.BookingDetailsScreen,
    buildBookingDetailsParams(booking, journeyKey),
  );
}
