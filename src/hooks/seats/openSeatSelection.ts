import { type FareType, RoleCode } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { withOwnBooking } from '../bookings/ownBooking';
import { setRoleAsync } from '../businessRules/roles';
import { fetchSeatMapByJourney } from './seatSelection';

interface SeatsToChoose {
  /** As it is in state. */
  booking: Booking;
  selectedJourneyKeys: string[];
  fareType: FareType;
}

/** Lets the traveller choose seats on journeys of the booking in state. */
export async function openSeatSelection({
  booking,
  selectedJourneyKeys,
  fareType,
}: SeatsToChoose): Promise<void> {
  const seatMaps = await withOwnBooking(booking, async () => {
    await setRoleAsync(RoleCode.Pnrmod);
    return Promise.all(
      selectedJourneyKeys.map(journeyKey => fetchSeatMapByJourney({ journeyKey })),
    );
  });
  openScreen(NavigationIdentifier.SeatSelectionScreen, {
    booking,
    seatMaps: seatMaps.flat(),
    selectedJourneyKeys,
    fareType,
  });
}
