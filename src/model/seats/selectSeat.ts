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

/** What a tap leads to. Whatever it does not change stays the same object. */
export interface SeatSelectionResult {
  selection: SeatSelection;
  /** Not taken yet: ask first. `updateSelectedSeats` takes it once an eligible passenger has accepted. */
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

/** Gives the seat to the current passenger. Then it is the turn of the next one who has none. */
export function updateSelectedSeats(selection: SeatSelection, unitKey: string): SeatSelection {
  const passenger = getCurrentPassenger(selection);
  if (!passenger) return selection;
  const next = findNextPassengerWithNoSeat(getCurrentPassengers(selection), passenger);
  return {
    ...changeSeat(selection, passenger, unitKey),
    passengerKey: (next ?? passenger).passengerKey,
  };
}

/** Takes the passenger back to the seat that they had, or else from the one chosen for them. */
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

/** A saved seat can only be exchanged for another one. */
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

/** A saved seat is the passenger's own: a companion who has chosen it goes back as well. */
function returnToEarlierSeats(selection: SeatSelection, first: PassengerSeatState): SeatSelection {
  const returning = [first];
  for (const { committedUnitKey } of returning) {
    const holder = committedUnitKey && findHolder(selection, committedUnitKey);
    if (holder && !returning.includes(holder)) returning.push(holder); // the list grows on the way
  }
  return returning.reduce(
    (changed, passenger) => changeSeat(changed, passenger, passenger.committedUnitKey),
    selection,
  );
}

const findHolder = (selection: SeatSelection, unitKey: string) =>
  getCurrentPassengers(selection).find(({ selectedUnitKey }) => selectedUnitKey === unitKey);

/** After the current one, or else from the beginning. */
function findNextPassengerWithNoSeat(
  passengers: SegmentSeatState,
  current: PassengerSeatState,
): PassengerSeatState | undefined {
  const place = passengers.indexOf(current);
  return [...passengers.slice(place + 1), ...passengers.slice(0, place)].find(
    ({ selectedUnitKey }) => !selectedUnitKey,
  );
}
