import type { PassengerSeatState, SegmentSeatState } from '../records/seatSelection';
import { canSitInExitRow, listOfferedSeats } from './seatOffer';
import { withSeat } from './seatRecords';
import {
  getCurrentPassenger,
  getCurrentPassengers,
  getCurrentSegment,
  type SeatSelection,
} from './seatSelection';
import { findSeatMap, isExitRowSeat } from './seatUnits';

/** The result of a press on a seat. Unchanged parts of the selection remain the same objects. */
export interface SeatSelectionResult {
  selection: SeatSelection;
  /**
   * Set if the seat is in an exit row. It is not selected yet, because an eligible passenger first has to accept the conditions.
   * Then call `updateSelectedSeats`.
   */
  exitRowSeat?: { unitKey: string; isEligible: boolean };
}

export function selectSeat(
  selection: SeatSelection,
  unitKey: string | undefined,
): SeatSelectionResult {
  const passenger = getCurrentPassenger(selection);
  const unit = listOfferedSeats(selection).find(seat => seat.unitKey === unitKey);
  if (!unitKey || !unit || !passenger?.isAvailable) return { selection };

  const holder = findHolder(selection, unitKey);
  if (holder === passenger) return { selection: deselectSeat(selection, passenger) };
  if (holder) return { selection: { ...selection, passengerKey: holder.passengerKey } };
  if (isExitRowSeat(unit)) {
    return { selection, exitRowSeat: { unitKey, isEligible: canSitInExitRow(selection) } };
  }
  return { selection: updateSelectedSeats(selection, unitKey) };
}

/** Selects the seat for the current passenger, and continues with the next passenger who has no seat. */
export function updateSelectedSeats(selection: SeatSelection, unitKey: string): SeatSelection {
  const passenger = getCurrentPassenger(selection);
  if (!passenger) return selection;
  const next = findNextPassengerWithNoSeat(getCurrentPassengers(selection), passenger);
  return {
    ...changeSeat(selection, passenger, unitKey),
    passengerKey: (next ?? passenger).passengerKey,
  };
}

/**
 * Undoes the passenger's choice. They return to their seat in the session's booking or, if that is already selected, to the saved
 * seat. If that seat is not available, the selected seat is cleared. Passengers with a saved seat keep the selected seat instead,
 * because saved seats can only be exchanged.
 */
export function clearSeat(selection: SeatSelection, passengerKey: string): SeatSelectionResult {
  const current =
    passengerKey === selection.passengerKey ? selection : { ...selection, passengerKey };
  const passenger = getCurrentPassenger(current);
  if (!passenger?.isAvailable) return { selection: current };
  const { inStateUnitKey, committedUnitKey, selectedUnitKey } = passenger;
  const isInState = selectedUnitKey === inStateUnitKey;
  const earlierKey = (!isInState && inStateUnitKey) || (committedUnitKey ?? inStateUnitKey);
  const holder = earlierKey && findHolder(current, earlierKey);
  if (holder && holder !== passenger && earlierKey === committedUnitKey) {
    return { selection: returnToEarlierSeats(current, passenger) };
  }
  const isEarlierSeatFree =
    (!holder || holder === passenger) &&
    listOfferedSeats(current).some(({ unitKey }) => unitKey === earlierKey);
  return isEarlierSeatFree
    ? selectSeat(current, earlierKey)
    : { selection: deselectSeat(current, passenger) };
}

/** Clears the selected seat. Has no effect for a passenger with a saved seat, which can only be exchanged. */
const deselectSeat = (selection: SeatSelection, passenger: PassengerSeatState): SeatSelection =>
  passenger.committedUnitKey || !passenger.selectedUnitKey
    ? selection
    : changeSeat(selection, passenger, undefined);

function changeSeat(
  selection: SeatSelection,
  passenger: PassengerSeatState,
  unitKey: string | undefined,
): SeatSelection {
  const { records, segmentKey, seatMaps } = selection;
  const seatMap = findSeatMap(seatMaps, getCurrentSegment(selection));
  const passengers = getCurrentPassengers(selection).map(candidate =>
    candidate === passenger ? withSeat(passenger, unitKey, seatMap) : candidate,
  );
  return { ...selection, records: { ...records, [segmentKey]: passengers } };
}

/** Returns the passenger to their saved seat. A companion who has chosen it also returns to their own saved seat. */
function returnToEarlierSeats(selection: SeatSelection, first: PassengerSeatState): SeatSelection {
  const returning = [first];
  for (const { committedUnitKey } of returning) {
    const holder = committedUnitKey && findHolder(selection, committedUnitKey);
    if (holder && !returning.includes(holder)) returning.push(holder); // visited by this loop, too
  }
  return returning.reduce(
    (changed, passenger) => changeSeat(changed, passenger, passenger.committedUnitKey),
    selection,
  );
}

const findHolder = (selection: SeatSelection, unitKey: string) =>
  getCurrentPassengers(selection).find(({ selectedUnitKey }) => selectedUnitKey === unitKey);

/** Searches after the current passenger first, then from the beginning. */
function findNextPassengerWithNoSeat(
  passengers: SegmentSeatState,
  current: PassengerSeatState,
): PassengerSeatState | undefined {
  const place = passengers.indexOf(current);
  return [...passengers.slice(place + 1), ...passengers.slice(0, place)].find(
    ({ selectedUnitKey }) => !selectedUnitKey,
  );
}
