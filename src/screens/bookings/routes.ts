/*
 * Maps navigation identifiers to functions that return the booking screens, with `satisfies`
 * checking the shape while the type keeps its exact keys.
 */
import { type FlowScreens, NavigationIdentifier } from '@/state';

import { BaggageGuidelinesScreen } from './baggageGuidelines';
import { BookingDetailsScreen } from './bookingDetails';
import { PassengerDetailsScreen } from './passengerDetails';

export const bookingsScreens = {
  [NavigationIdentifier.BookingDetailsScreen]: () => BookingDetailsScreen,
  [NavigationIdentifier.PassengerDetailsScreen]: () => PassengerDetailsScreen,
  [NavigationIdentifier.BaggageGuidelinesScreen]: () => BaggageGuidelinesScreen,
} satisfies FlowScreens;
