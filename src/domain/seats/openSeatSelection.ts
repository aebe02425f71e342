import type { FareType } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { getSavedBooking, getSettledBooking } from '../bookings/savedBooking';
import { getSelectedPassengerKeys } from '../extras/changeExtras';
import { loadSeatMaps } from './loadSeatMaps';
import { restoreSavedSeats } from './restoreSeats';

interface SeatsToChoose {
  /** The session's booking. */
  booking: Booking;
  selectedJourneyKeys: string[];
  fareType: FareType;
  isChangeFlightFlow?: boolean;
}

/** Opens the seat selection for journeys of the session's booking. */
export async function openSeatSelection({
  booking: expectedBooking,
  selectedJourneyKeys,
  fareType,
  isChangeFlightFlow = false,
}: SeatsToChoose): Promise<void> {
  const selectedPassengerKeys = getSelectedPassengerKeys(expectedBooking);
  const booking = await restoreSavedSeats(expectedBooking);
  const seatMaps = await loadSeatMaps(booking, selectedJourneyKeys);
  openScreen(NavigationIdentifier.SeatSelectionScreen, {
    booking,
    savedBooking: getSavedBooking(booking.recordLocator) ?? booking,
    settledBooking: getSettledBooking(booking.recordLocator) ?? booking,
    seatMaps,
    selectedJourneyKeys,
    selectedPassengerKeys,
    fareType,
    isChangeFlightFlow,
  });
}
