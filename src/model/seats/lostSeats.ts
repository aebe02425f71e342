import type { Booking } from '../records/booking';
import type { SeatRecords } from '../records/seatSelection';
import { findBookedSeat, getUnitKeyInState, mapSeatRecords } from './seatSelection';

type EarlierSeat = 'inStateUnitKey' | 'committedUnitKey';

/**
 * Call this after a sale that was only partly completed. Each passenger who is now without a seat returns to their earlier one: to
 * the saved seat, or to the seat that they had in the session's booking when `records` were built. `earlierSeat` says which. If a
 * companion now has this seat, the companion also returns to their own earlier seat, if they had one. All other passengers keep the
 * seats that they have in `booking`.
 */
export const restoreEarlierSeats = (
  booking: Booking,
  records: SeatRecords,
  earlierSeat: EarlierSeat,
): SeatRecords =>
  mapSeatRecords(booking, records, (segment, passengers) => {
    const returning = passengers.filter(
      record => record[earlierSeat] && !getUnitKeyInState(segment, record),
    );
    // The loop also visits the passengers that it adds to the list. They have to make room for a companion.
    for (const { [earlierSeat]: unitKey } of returning) {
      const holder = passengers.find(
        record => unitKey && getUnitKeyInState(segment, record) === unitKey,
      );
      if (holder && !returning.includes(holder)) returning.push(holder);
    }
    return passengers.map(record => ({
      ...record,
      selectedUnitKey: returning.includes(record)
        ? record[earlierSeat]
        : getUnitKeyInState(segment, record),
    }));
  });

/** Selects the seats that another device has chosen, for passengers whose seats the traveller has not changed. */
export const keepSeatsChangedElsewhere = (booking: Booking, records: SeatRecords): SeatRecords =>
  mapSeatRecords(booking, records, (segment, passengers) =>
    passengers.map(record =>
      record.selectedUnitKey === record.inStateUnitKey
        ? { ...record, selectedUnitKey: getUnitKeyInState(segment, record) }
        : record,
    ),
  );

/**
 * Whether a passenger has lost their saved seat in a sale that failed. Saved seats can only be exchanged, so a passenger who has
 * none any more must have lost theirs.
 */
export function hasLostSeat(booking: Booking, savedBooking: Booking): boolean {
  const savedSegments = savedBooking.journeys.flatMap(({ segments }) => segments);
  return booking.journeys
    .flatMap(({ segments }) => segments)
    .some(segment => {
      const saved = savedSegments.find(({ segmentKey }) => segmentKey === segment.segmentKey);
      return segment.passengerSegment.some(
        ({ passengerKey = '', seats }) =>
          seats.length === 0 && findBookedSeat(saved, passengerKey) !== undefined,
      );
    });
}
