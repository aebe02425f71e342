import type { BookingDetailsParams } from '@/model/bookings';
import type { Booking } from '@/model/records';

export const bookingsRoutes = {
  BookingDetailsScreen: 'bookingDetails',
  PassengerDetailsScreen: 'passengerDetails',
  BaggageGuidelinesScreen: 'baggageGuidelines',
} as const;

export interface BookingsParams {
  [bookingsRoutes.BookingDetailsScreen]: BookingDetailsParams;
  [bookingsRoutes.PassengerDetailsScreen]: { booking: Booking; isAgencyBooking: boolean };
}
