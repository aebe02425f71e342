import { clock } from '@/platform/clock';

import { countDaysUntil } from '../bookings/trips';
import { PassengerType } from '../enumerations/passengers';
import type { BookingSegment } from '../records/bookingJourney';
import type { TimeZone } from '../records/station';
import { isBarredFromExitRows, listAvailableSeats } from './seatOffer';
import {
  findBookedSeat,
  getCurrentPassenger,
  getCurrentSegment,
  type SeatSelection,
} from './seatSelection';
import { findSeatMap, isExitRowSeat } from './seatUnits';

/** Why the current passenger cannot choose a seat. */
export type SeatNotice = 'exitRowsRemainingChild' | 'exitRowsRemainingSsr' | 'passengerSsr';

export function findSeatNotice(selection: SeatSelection): SeatNotice | undefined {
  if (!hasSeatMap(selection)) return undefined;
  const seats = listAvailableSeats(selection);
  if (seats.length > 0 && seats.every(isExitRowSeat)) {
    if (getContainsChildPassenger(selection)) return 'exitRowsRemainingChild';
    if (isBarredFromExitRows(selection)) return 'exitRowsRemainingSsr';
  }
  return isSeatRestricted(selection) ? 'passengerSsr' : undefined;
}

/** Whether the airline assigns the current passenger's seat. */
export const isSeatRestricted = (selection: SeatSelection): boolean =>
  getCurrentPassenger(selection)?.isAvailable === false;

/** Whether no seat is available except the current passenger's saved seat. */
export function isFlightFull(selection: SeatSelection): boolean {
  const hasSeat = !!getCurrentPassenger(selection)?.committedUnitKey;
  return hasSeatMap(selection) && listAvailableSeats(selection).length === (hasSeat ? 1 : 0);
}

const hasSeatMap = (selection: SeatSelection) =>
  findSeatMap(selection.seatMaps, getCurrentSegment(selection)) !== undefined;

const CHILDREN_AND_THEIR_ADULTS: readonly (PassengerType | undefined)[] = [
  PassengerType.Child,
  PassengerType.LapInfant,
  PassengerType.AdultWithLapInfant,
];

/** Whether the current passenger is a child or an adult with an infant, and has no seat yet. */
function getContainsChildPassenger(selection: SeatSelection): boolean {
  const passenger = getCurrentPassenger(selection);
  const seat = findBookedSeat(getCurrentSegment(selection), selection.passengerKey);
  const hasSeat =
    passenger?.committedUnitKey ??
    seat?.unitDesignator ??
    (seat?.isPending && seat.crossReferenceSeatingPreference);
  return CHILDREN_AND_THEIR_ADULTS.includes(passenger?.passengerType) && !hasSeat;
}

/** Whether the flight leaves today, in the local time of the departure station. */
export function isDayOfDeparture(
  segment: BookingSegment | undefined,
  originTimeZone: TimeZone | undefined,
  now = clock.now(),
): boolean {
  const departure = segment?.designator?.departure;
  return departure !== undefined && countDaysUntil(departure, originTimeZone, now) === 0;
}
