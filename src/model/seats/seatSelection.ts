import type { Booking } from '../records/booking';
import type {
  BookingSegment,
  BookingSegmentPassengerSegment,
  PassengerSeat,
} from '../records/bookingJourney';
import type { SeatMap } from '../records/seatMap';
import type { PassengerSeatState, SeatRecords, SegmentSeatState } from '../records/seatSelection';

/** The state of the seat selection. Functions do not change it, but return the next state. */
export interface SeatSelection {
  /** The session's booking. */
  booking: Booking;
  savedBooking: Booking;
  /** The booking as far as it is paid. */
  settledBooking: Booking;
  seatMaps: readonly SeatMap[];
  records: SeatRecords;
  /** The flight and the passenger for whom a seat is being chosen. */
  segmentKey: string;
  passengerKey: string;
}

export const getCurrentSegment = ({
  booking,
  segmentKey,
}: SeatSelection): BookingSegment | undefined =>
  booking.journeys
    .flatMap(({ segments }) => segments)
    .find(segment => segment.segmentKey === segmentKey);

export const getCurrentPassengers = ({ records, segmentKey }: SeatSelection): SegmentSeatState =>
  records[segmentKey] ?? [];

export const getCurrentPassenger = (selection: SeatSelection): PassengerSeatState | undefined =>
  getCurrentPassengers(selection).find(
    ({ passengerKey }) => passengerKey === selection.passengerKey,
  );

export const findPassengerSegment = (
  segment: BookingSegment | undefined,
  passengerKey: string,
): BookingSegmentPassengerSegment | undefined =>
  segment?.passengerSegment.find(passenger => passenger.passengerKey === passengerKey);

export const findBookedSeat = (
  segment: BookingSegment | undefined,
  passengerKey: string,
): PassengerSeat | undefined => findPassengerSegment(segment, passengerKey)?.seats[0];

export const findSsrCodes = (
  segment: BookingSegment | undefined,
  passengerKey: string,
  codes: readonly string[],
): string[] =>
  (findPassengerSegment(segment, passengerKey)?.ssrs ?? []).flatMap(({ ssrCode = '' }) =>
    codes.includes(ssrCode) ? ssrCode : [],
  );

export const getSegmentRecords = (
  { segmentKey = '' }: BookingSegment,
  records: SeatRecords,
): SegmentSeatState => records[segmentKey] ?? [];

export const getUnitKeyInState = (segment: BookingSegment, { passengerKey }: PassengerSeatState) =>
  findBookedSeat(segment, passengerKey)?.unitKey;

/** Rebuilds the records of each flight with `choose`. */
export const mapSeatRecords = (
  booking: Booking,
  records: SeatRecords,
  choose: (segment: BookingSegment, passengers: SegmentSeatState) => SegmentSeatState,
): SeatRecords =>
  Object.fromEntries(
    booking.journeys
      .flatMap(({ segments }) => segments)
      .map(segment => [
        segment.segmentKey ?? '',
        choose(segment, getSegmentRecords(segment, records)),
      ]),
  );
