import { useState } from 'react';

import { getSavedBooking } from '@/hooks/bookings';
import { withExtrasBooking } from '@/hooks/extras';
import { fetchSeatMapByJourney } from '@/hooks/seats';
import type { Booking, BookingJourney, SeatMap } from '@/model/records';
import {
  getPassengerSeatsFromBooking,
  renewSeatSelection,
  type SeatSelection,
} from '@/model/seats';
import type { NavigationIdentifier, RouteParams } from '@/state';

type Params = RouteParams[typeof NavigationIdentifier.SeatSelectionScreen];

/** What the traveller chooses, over the booking and the seat maps as they were last read. */
export function useSeatVisit(params: Params) {
  const { selectedJourneyKeys, selectedPassengerKeys: passengerKeys } = params;
  const [selection, setSelection] = useState((): SeatSelection => ({
    booking: params.booking,
    savedBooking: params.savedBooking,
    seatMaps: params.seatMaps,
    records: getPassengerSeatsFromBooking({ ...params, passengerKeys }),
    segmentKey: listJourneys(params.booking, params)[0]?.segments[0]?.segmentKey ?? '',
    passengerKey: passengerKeys[0] ?? '',
  }));
  /** Whoever loses a seat in a sale that fails has a right to the one they had here. */
  const [openedRecords, setOpenedRecords] = useState(selection.records);

  return {
    selection,
    setSelection,
    openedRecords,
    journeyList: listJourneys(selection.booking, params),

    async addSeatMaps(journeyKey: string) {
      const added = await loadSeatMaps(selection.booking, journeyKey);
      setSelection(known =>
        renewSeatSelection(known, { ...known, seatMaps: [...added, ...known.seatMaps] }),
      );
    },

    /** Shows what has become of the booking. Of the traveller's choices, those stay that are still free. */
    async goOnFrom(booking: Booking, { isNewStart }: { isNewStart: boolean }) {
      const renewed = await Promise.allSettled(
        selectedJourneyKeys.map(journeyKey => loadSeatMaps(booking, journeyKey)),
      );
      const found = renewed.flatMap(load => (load.status === 'fulfilled' ? load.value : []));
      const newest = {
        booking,
        savedBooking: getSavedBooking(booking.recordLocator) ?? selection.savedBooking,
        seatMaps: [...found, ...selection.seatMaps], // the first one of a flight counts
      };
      setSelection(known => renewSeatSelection(known, newest));
      if (isNewStart) setOpenedRecords(getPassengerSeatsFromBooking({ ...newest, passengerKeys }));
    },
  };
}

const listJourneys = ({ journeys }: Booking, { selectedJourneyKeys }: Params): BookingJourney[] =>
  journeys.filter(({ journeyKey = '' }) => selectedJourneyKeys.includes(journeyKey));

/** They show the seats of the booking in state as its own. */
const loadSeatMaps = (booking: Booking, journeyKey: string): Promise<SeatMap[]> =>
  withExtrasBooking(booking, () => fetchSeatMapByJourney({ journeyKey }));
