import type { BookingDetailsParams } from '@/model/questions';
import type { Booking } from '@/model/records';

export const bookingsRoutes = {
  BookingDetailsScreen: 'bookingDetails',
  BoardingPassScreen: 'boardingPass',
  PassengerDetailsScreen: 'passengerDetails',
  CustomizeYourTripScreen: 'customizeYourTrip',
  BaggageGuidelinesScreen: 'baggageGuidelines',
} as const;

export interface BookingsParams {
  [bookingsRoutes.BookingDetailsScreen]: BookingDetailsParams;
  [bookingsRoutes.BoardingPassScreen]: { booking: Booking; journeyKey: string };
  /** The last step of a check-in. It is about everybody. */
  [bookingsRoutes.CustomizeYourTripScreen]: { paxIndex: number };
  [bookingsRoutes.PassengerDetailsScreen]: { booking: Booking; isAgencyBooking: boolean };
}
