import type { Booking, ChangeFlightCardModel } from '@/model/records';
import { flightChangeLeft, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import { withOwnBooking } from '../bookings/ownBooking';

interface FlightsToChange {
  /** As it is in state, without unpaid extras. */
  booking: Booking;
  departureFlight: ChangeFlightCardModel;
  returnFlight?: ChangeFlightCardModel;
}

/** Lets the traveller change or cancel flights. What was chosen in an earlier change is forgotten. */
export async function openChangeFlight({ booking, ...flights }: FlightsToChange): Promise<void> {
  const inState = await withOwnBooking(booking, retrieveInStateBooking);
  reduxStore.dispatch(flightChangeLeft());
  openScreen(NavigationIdentifier.ChangeFlightScreen, { booking: inState, ...flights });
}
