import type { Booking } from '@/model/records';
import { getChangeFlight, NavigationIdentifier, openScreen, reduxStore } from '@/state';

/** Shows the flights of a booking as they will be. `booking` is the one in state, as it was just read. */
export async function openSelectedFlights(booking: Booking): Promise<void> {
  const { originalBooking = booking } = getChangeFlight(reduxStore.getState());
  openScreen(NavigationIdentifier.SelectedFlightsScreen, { booking, originalBooking });
}
