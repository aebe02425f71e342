import { SEAT_RESTRICTED_SSRS_EXIT_ROW } from '../codes/ssrs';
import { PassengerType } from '../enumerations/passengers';
import type { SeatMapUnit } from '../records/seatMap';
import {
  findSsrCodes,
  getCurrentPassenger,
  getCurrentPassengers,
  getCurrentSegment,
  type SeatSelection,
} from './seatSelection';
import { findSeatMap, isAvailable, isExitRowSeat, listSeats } from './seatUnits';

/** The free seats of the current flight, and the present seats of the passengers who are choosing. */
export function listAvailableSeats(selection: SeatSelection): SeatMapUnit[] {
  const segment = getCurrentSegment(selection);
  const seatedKeys = getCurrentPassengers(selection).map(({ passengerKey }) => passengerKey);
  const companionSeats = (segment?.passengerSegment ?? [])
    .filter(({ passengerKey = '' }) => !seatedKeys.includes(passengerKey))
    .flatMap(({ seats }) => seats.map(({ unitKey }) => unitKey));
  return listSeats(findSeatMap(selection.seatMaps, segment)).filter(
    unit => isAvailable(unit) && !companionSeats.includes(unit.unitKey),
  );
}

/**
 * The seats that are offered to the current passenger. If only seats in exit rows are left, and the passenger is barred from them,
 * no seats are offered.
 */
export function listOfferedSeats(selection: SeatSelection): SeatMapUnit[] {
  const seats = listAvailableSeats(selection);
  return isBarredFromExitRows(selection) && seats.every(isExitRowSeat) ? [] : seats;
}

/** Whether a service booked for the current passenger bars them from exit rows. */
export const isBarredFromExitRows = (selection: SeatSelection): boolean =>
  findSsrCodes(getCurrentSegment(selection), selection.passengerKey, SEAT_RESTRICTED_SSRS_EXIT_ROW)
    .length > 0;

export const canSitInExitRow = (selection: SeatSelection): boolean =>
  getCurrentPassenger(selection)?.passengerType === PassengerType.Adult &&
  !isBarredFromExitRows(selection);
