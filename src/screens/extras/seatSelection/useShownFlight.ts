import { useEffectOnce } from '@/domain/common';

import { type ExtrasFrame, ExtrasModal } from '../frame';
import type { SeatSelectionModal } from './seatSelectionModal';
import type { SeatSelectionState } from './useSeatSelectionState';

/** The flight whose cabin is shown, and a function that shows another one. */
export function useShownFlight(
  state: SeatSelectionState,
  { runWithLoading }: ExtrasFrame<SeatSelectionModal>,
) {
  const { selection, setSelection, journeyList } = state;
  const flights = journeyList.flatMap(journey =>
    journey.segments.map(segment => ({ journey, segment })),
  );
  const flightIndex = flights.findIndex(it => it.segment.segmentKey === selection.segmentKey);

  async function showFlight(index: number) {
    const flight = flights[index];
    if (!flight) return;
    if (state.needsSeatMaps(flight.journey)) {
      await runWithLoading(ExtrasModal.Loading, () => state.addSeatMaps(flight.journey));
    }
    const { segmentKey = '' } = flight.segment;
    // The flight may have been cancelled while its seat map was loading. The screen then already shows another one.
    setSelection(known => (segmentKey in known.records ? { ...known, segmentKey } : known));
  }

  // If the first seat map could not be loaded when the screen was opened, request it again.
  useEffectOnce(() => {
    const first = flights[flightIndex];
    if (first && state.needsSeatMaps(first.journey)) void showFlight(flightIndex);
  });

  return { ...flights[flightIndex], flights, flightIndex, showFlight };
}
