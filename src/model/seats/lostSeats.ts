import type { Booking } from '../records/booking';
import type { BookingSegment } from '../records/bookingJourney';
import type { SeatRecords, SegmentSeatState } from '../records/seatSelection';
import { findBookedSeat, getSeatInState, mapRecords } from './seatSelection';

/**
 * After half a sale: whoever gave up a seat and has none goes back to it, and so does a companion who sits there by now.
 * Everybody else stays where they are. `records` tell the earlier seats as those in state.
 */
export const chooseEarlierSeats = (booking: Booking, records: SeatRecords): SeatRecords =>
  mapRecords(booking, records, chooseEarlierSeatsOnFlight);

function chooseEarlierSeatsOnFlight(
  segment: BookingSegment,
  people: SegmentSeatState,
): SegmentSeatState {
  const returning = people.filter(
    record => record.inStateUnitKey && !getSeatInState(segment, record),
  );
  // The list grows on the way: whoever has to make room goes back as well.
  for (const { inStateUnitKey } of returning) {
    const holder = people.find(
      record => inStateUnitKey && getSeatInState(segment, record) === inStateUnitKey,
    );
    if (holder && !returning.includes(holder)) returning.push(holder);
  }
  return people.map(record => ({
    ...record,
    selectedUnitKey: returning.includes(record)
      ? record.inStateUnitKey
      : getSeatInState(segment, record),
  }));
}

/** Whom the traveller has not touched stays where somebody else has seated them meanwhile. */
export const keepForeignSeats = (booking: Booking, records: SeatRecords): SeatRecords =>
  mapRecords(booking, records, (segment, people) =>
    people.map(record =>
      record.selectedUnitKey === record.inStateUnitKey
        ? { ...record, selectedUnitKey: getSeatInState(segment, record) }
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
