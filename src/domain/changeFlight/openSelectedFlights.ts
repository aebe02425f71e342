import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { loadSelectedFlights } from './selectedFlights';

/** Shows the flights of a booking as they will be. `booking` is the one in state, as it was just read. */
export async function openSelectedFlights(booking: Booking): Promise<void> {
  const change = await loadSelectedFlights(booking);
  openScreen(NavigationIdentifier.SelectedFlightsScreen, { booking, change });
}
