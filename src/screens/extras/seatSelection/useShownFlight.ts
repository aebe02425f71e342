import { useEffectOnce } from '@/hooks/common';

import { type ExtrasFrame, ExtrasModal } from '../frame';
import type { SeatSelectionModal } from './seatSelectionModal';
import type { SeatVisit } from './useSeatVisit';

/** The flight whose cabin shows, and the way to the others. */
export function useShownFlight(visit: SeatVisit, { write }: ExtrasFrame<SeatSelectionModal>) {
  const { selection, setSelection, journeyList } = visit;
  const flights = journeyList.flatMap(journey =>
    journey.segments.map(segment => ({ journey, segment })),
  );
  const flightIndex = flights.findIndex(it => it.segment.segmentKey === selection.segmentKey);

  async function showFlight(index: number) {
    const flight = flights[index];
    if (!flight) return;
    if (visit.needsSeatMaps(flight.journey)) {
      await write(ExtrasModal.Loading, () => visit.addSeatMaps(flight.journey));
    }
    const { segmentKey = '' } = flight.segment;
    // Meanwhile the flight may have gone, and another one come to the front.
    setSelection(known => (segmentKey in known.records ? { ...known, segmentKey } : known));
  }

  // The first one may have had no answer when the screen was opened.
  useEffectOnce(() => {
    const first = flights[flightIndex];
    if (first && visit.needsSeatMaps(first.journey)) void showFlight(flightIndex);
  });

  return { ...flights[flightIndex], flights, flightIndex, showFlight };
}
