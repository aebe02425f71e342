import { useState } from 'react';

import { getSavedBooking, getSettledBooking } from '@/domain/bookings';
import { loadSeatMaps } from '@/domain/seats';
import type { Booking, BookingJourney } from '@/model/records';
import {
  findLostChoice,
  findSeatMap,
  getPassengerSeatsFromBooking,
  refreshSeatSelection,
  type SeatSelection,
} from '@/model/seats';
import type { NavigationIdentifier, RouteParams } from '@/state';

type Params = RouteParams[typeof NavigationIdentifier.SeatSelectionScreen];

/** The seats that the traveller has selected, with the booking and the seat maps as they were last read. */
export function useSeatSelectionState(params: Params) {
  const { selectedJourneyKeys, selectedPassengerKeys: passengerKeys } = params;
  const [selection, setSelection] = useState((): SeatSelection => ({
    booking: params.booking,
    savedBooking: params.savedBooking,
    settledBooking: params.settledBooking,
    seatMaps: params.seatMaps,
    records: getPassengerSeatsFromBooking({ ...params, passengerKeys }),
    segmentKey: listJourneys(params.booking, params)[0]?.segments[0]?.segmentKey ?? '',
    passengerKey: passengerKeys[0] ?? '',
  }));
  /** The seats from before the visit. Passengers who lose their seat in a failed sale get these back. */
  const [openedRecords, setOpenedRecords] = useState(selection.records);
  /**
   * The journeys whose seat maps are loaded. Partners' flights have none. Without this list, the app would request them again each
   * time that such a flight is shown.
   */
  const [loadedJourneyKeys, setLoadedJourneyKeys] = useState(() =>
    listJourneys(params.booking, params)
      .filter(({ segments }) => segments.some(segment => findSeatMap(params.seatMaps, segment)))
      .map(({ journeyKey }) => journeyKey),
  );

  return {
    selection,
    setSelection,
    openedRecords,
    journeyList: listJourneys(selection.booking, params),

    needsSeatMaps: ({ journeyKey }: BookingJourney) => !loadedJourneyKeys.includes(journeyKey),

    async addSeatMaps({ journeyKey = '' }: BookingJourney) {
      const added = await loadSeatMaps(selection.booking, [journeyKey]);
      setLoadedJourneyKeys(keys => [...keys, journeyKey]);
      setSelection(known =>
        refreshSeatSelection(known, { ...known, seatMaps: [...added, ...known.seatMaps] }),
      );
    },

    /**
     * Updates the screen to a booking that was just read. Selected seats stay selected if they are still free. If some are not,
     * the screen shows the flight and passenger of the first one. With `isNewStart`, the booking's seats replace `openedRecords`.
     */
    async resetToBooking(booking: Booking, { isNewStart }: { isNewStart: boolean }) {
      const found = await loadSeatMaps(booking, selectedJourneyKeys).catch(() => []);
      const newest = {
        booking,
        savedBooking: getSavedBooking(booking.recordLocator) ?? selection.savedBooking,
        settledBooking: getSettledBooking(booking.recordLocator) ?? selection.settledBooking,
        seatMaps: [...found, ...selection.seatMaps], // if a flight has several, the first one is used
      };
      const segmentKeys = listJourneys(booking, params)
        .flatMap(({ segments }) => segments)
        .map(segment => segment.segmentKey ?? '');
      setSelection(known => {
        const isStillThere = segmentKeys.includes(known.segmentKey);
        const segmentKey = isStillThere ? known.segmentKey : (segmentKeys[0] ?? '');
        const refreshed = refreshSeatSelection({ ...known, segmentKey }, newest);
        return { ...refreshed, ...findLostChoice(known, refreshed) };
      });
      if (isNewStart) setOpenedRecords(getPassengerSeatsFromBooking({ ...newest, passengerKeys }));
    },
  };
}

export type SeatSelectionState = ReturnType<typeof useSeatSelectionState>;

export const listJourneys = (
  { journeys }: Booking,
  { selectedJourneyKeys }: Params,
): BookingJourney[] =>
  journeys.filter(({ journeyKey = '' }) => selectedJourneyKeys.includes(journeyKey));
