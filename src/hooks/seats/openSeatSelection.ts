import { type FareType, RoleCode } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { getCheckIn, NavigationIdentifier, openScreen, reduxStore } from '@/state';

import { getSavedBooking } from '../bookings/savedBooking';
import { withExtrasBooking } from '../extras/changeExtras';
import { fetchSeatMaps } from './loadSeatMaps';
import { restoreSavedSeats } from './sellSeats';

interface SeatsToChoose {
  /** As it is in state. */
  booking: Booking;
  selectedJourneyKeys: string[];
  fareType: FareType;
  isChangeFlightFlow?: boolean;
}

/** Lets the traveller choose seats on journeys of the booking in state: for everybody, or for those who check in. */
export async function openSeatSelection({
  booking: own,
  selectedJourneyKeys,
  fareType,
  isChangeFlightFlow = false,
}: SeatsToChoose): Promise<void> {
  const { inCheckIn, selectedPaxKeys } = getCheckIn(reduxStore.getState());
  const booking = await restoreSavedSeats(own);
  const seatMaps = await withExtrasBooking(
    booking,
    () => fetchSeatMaps(selectedJourneyKeys),
    RoleCode.Pnrmod,
  );
  openScreen(NavigationIdentifier.SeatSelectionScreen, {
    booking,
    savedBooking: getSavedBooking(booking.recordLocator) ?? booking,
    seatMaps,
    selectedJourneyKeys,
    selectedPassengerKeys: inCheckIn
      ? selectedPaxKeys
      : booking.passengers.flatMap(({ passengerKey }) => passengerKey ?? []),
    fareType,
    isChangeFlightFlow,
  });
}
