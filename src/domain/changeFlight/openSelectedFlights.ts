import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { loadSelectedFlights } from './selectedFlights';

/** Shows a booking's flights as they will be after the change. `booking` is the session's booking, as it was just read. */
export async function openSelectedFlights(booking: Booking): Promise<void> {
  const change = await loadSelectedFlights(booking);
  openScreen(NavigationIdentifier.SelectedFlightsScreen, { booking, change });
}
