import type { PassengerSeatState, SeatRecords, SegmentSeatState } from '../records/seatSelection';
import { canSitInExitRow, listAvailableSeats } from './seatOffer';
import { getPassengerSeatsFromBooking, withSeat } from './seatRecords';
import { getCurrentPassengers, getCurrentSegment, type SeatSelection } from './seatSelection';
import { findSeatMap, isExitRowSeat } from './seatUnits';

type ReadForSeats = Pick<SeatSelection, 'booking' | 'savedBooking' | 'settledBooking' | 'seatMaps'>;

/**
 * Rebuilds the selection from newly read bookings and seat maps, for example after a partly completed sale or a change from
 * another device. The traveller's choices are kept as far as they are still possible.
 */
export function refreshSeatSelection(
  selection: SeatSelection,
  { booking, savedBooking, settledBooking, seatMaps }: ReadForSeats,
): SeatSelection {
  const passengerKeys = Object.values(selection.records)
    .flat()
    .map(({ passengerKey }) => passengerKey);
  const read = { booking, savedBooking, settledBooking, seatMaps };
  const records = getPassengerSeatsFromBooking({ ...read, passengerKeys });
  const refreshed = { ...selection, ...read, records };
  const withChoices: SeatRecords = Object.fromEntries(
    Object.keys(records).map(segmentKey => [
      segmentKey,
      keepChoices({ ...refreshed, segmentKey }, selection.records[segmentKey] ?? []),
    ]),
  );
  return { ...refreshed, records: withChoices };
}

function keepChoices(selection: SeatSelection, earlier: SegmentSeatState): SegmentSeatState {
  const seatMap = findSeatMap(selection.seatMaps, getCurrentSegment(selection));
  const availableSeats = listAvailableSeats(selection);
  const passengers = getCurrentPassengers(selection);
  const inStateUnitKeys = passengers.map(({ inStateUnitKey }) => inStateUnitKey);

  const canTake = ({ passengerKey, isAvailable }: PassengerSeatState, unitKey: string) => {
    const unit = availableSeats.find(seat => seat.unitKey === unitKey);
    if (!unit || !isAvailable) return false;
    return !isExitRowSeat(unit) || canSitInExitRow({ ...selection, passengerKey });
  };

  /** Selects the saved seat of a passenger who has lost it, if it is still free. */
  const restoreSavedSeat = (passenger: PassengerSeatState) => {
    const { inStateUnitKey, committedUnitKey } = passenger;
    const isLost =
      !inStateUnitKey && committedUnitKey && !inStateUnitKeys.includes(committedUnitKey);
    const isFree = availableSeats.some(({ unitKey }) => unitKey === committedUnitKey);
    return isLost && isFree ? withSeat(passenger, committedUnitKey, seatMap) : passenger;
  };

  const choose = (passenger: PassengerSeatState) => {
    const known = earlier.find(({ passengerKey }) => passengerKey === passenger.passengerKey);
    if (!known || known.selectedUnitKey === known.inStateUnitKey) return passenger;
    const { selectedUnitKey } = known;
    const isPossible = selectedUnitKey
      ? canTake(passenger, selectedUnitKey)
      : !passenger.committedUnitKey;
    return isPossible ? withSeat(passenger, selectedUnitKey, seatMap) : passenger;
  };

  const restored = passengers.map(restoreSavedSeat);
  return resolveSeatConflicts(restored.map(choose), restored);
}

/**
 * A passenger who cannot move may keep a seat that a companion has chosen. Both then return to their `restored` seats. This can
 * cause new conflicts, so it is repeated until there are none.
 */
function resolveSeatConflicts(
  chosen: SegmentSeatState,
  restored: SegmentSeatState,
): SegmentSeatState {
  const seats = chosen.map(({ selectedUnitKey }) => selectedUnitKey);
  const isShared = (unitKey: string | undefined) =>
    unitKey !== undefined && seats.indexOf(unitKey) !== seats.lastIndexOf(unitKey);
  const next = chosen.map((passenger, place) =>
    isShared(passenger.selectedUnitKey) ? (restored[place] ?? passenger) : passenger,
  );
  return next.every((passenger, place) => passenger === chosen[place])
    ? next
    : resolveSeatConflicts(next, restored);
}

/** The first flight and passenger whose chosen seat could not be kept. Undefined if all could. */
export function findLostChoice(
  earlier: SeatSelection,
  { records }: SeatSelection,
): Pick<SeatSelection, 'segmentKey' | 'passengerKey'> | undefined {
  for (const [segmentKey, passengers] of Object.entries(records)) {
    const loser = passengers.find(({ passengerKey, selectedUnitKey }) => {
      const chosen = earlier.records[segmentKey]?.find(it => it.passengerKey === passengerKey);
      return chosen?.selectedUnitKey && chosen.selectedUnitKey !== selectedUnitKey;
    });
    if (loser) return { segmentKey, passengerKey: loser.passengerKey };
  }
  return undefined;
}
