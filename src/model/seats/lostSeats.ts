import type { Booking } from '../records/booking';
import type { SeatRecords } from '../records/seatSelection';
import { findBookedSeat, getUnitKeyInState, mapSeatRecords } from './seatSelection';

type EarlierSeat = 'inStateUnitKey' | 'committedUnitKey';

/**
 * After half a sale: whoever has lost their seat goes back to it, be it the one that `records` tell as in state or the saved
 * one. A companion who sits there by now goes back, too. Everybody else stays where they are.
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
    // The list grows on the way: whoever has to make room goes back as well.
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

/** Whom the traveller has not touched stays where somebody else has seated them meanwhile. */
export const keepSeatsChangedElsewhere = (booking: Booking, records: SeatRecords): SeatRecords =>
  mapSeatRecords(booking, records, (segment, passengers) =>
    passengers.map(record =>
      record.selectedUnitKey === record.inStateUnitKey
        ? { ...record, selectedUnitKey: getUnitKeyInState(segment, record) }
        : record,
    ),
  );

/** A saved seat can be exchanged, but not given up. Whoever has none after that is the victim of a sale that failed. */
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
