import { buildBookingDetailsParams } from '@/model/bookings';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

export function openBookingDetails(booking: Booking, journeyKey?: string) {
  openScreen(
    NavigationIdentifier.BookingDetailsScreen,
    buildBookingDetailsParams(booking, journeyKey),
  );
}
