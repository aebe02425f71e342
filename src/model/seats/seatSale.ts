import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import { getFeesOnFlight } from '../bags/ancillarySelections';
import { getBalanceDue } from '../bookings/balanceDue';
import { getFeePrice, sumCharges } from '../cart/chargeItems';
import { isSeatFee } from '../cart/seatAdjustment';
import type { Booking } from '../records/booking';
import type { BookingSegment } from '../records/bookingJourney';
import type { PassengerFee } from '../records/bookingPassenger';
import type { PassengerSeatState, SeatRecords, SegmentSeatState } from '../records/seatSelection';
import { arrayDifference } from '../utilities/lists';
import { getSegmentRecords, getUnitKeyInState, mapSeatRecords } from './seatSelection';

/** The seat changes on one flight. Each record contains unit keys by passenger key. */
interface SegmentSeatSale {
  journeyKey: string | undefined;
  toDelete: Record<string, string>;
  toSell: Record<string, string>;
  /** The saved seats to which passengers return, if they were free of charge. They are assigned without a fee. */
  toWaive: Record<string, string>;
}

/**
 * The changes that lead from the seats in the session's booking to the selected ones. Changes that an earlier attempt has
 * completed are not repeated.
 */
export function planSeatSale(booking: Booking, records: SeatRecords): SegmentSeatSale[] {
  return booking.journeys.flatMap(({ journeyKey, segments }) =>
    segments.flatMap(segment => {
      const moving = getSegmentRecords(segment, records).filter(
        record => record.selectedUnitKey !== getUnitKeyInState(segment, record),
      );
      if (moving.length === 0) return [];
      const waived = moving.filter(isFreeSavedSeat);
      return {
        journeyKey,
        toDelete: keyByPassenger(moving, record => getUnitKeyInState(segment, record)),
        toSell: keyByPassenger(arrayDifference(moving, waived), getSelectedUnitKey),
        toWaive: keyByPassenger(waived, getSelectedUnitKey),
      };
    }),
  );
}

const isSavedSeat = ({ selectedUnitKey, committedUnitKey }: PassengerSeatState) =>
  selectedUnitKey !== undefined && selectedUnitKey === committedUnitKey;

const isFreeSavedSeat = (record: PassengerSeatState) =>
  isSavedSeat(record) && isSameAmount(record.savedSeatCost.amount, 0);

const getSelectedUnitKey = ({ selectedUnitKey }: PassengerSeatState) => selectedUnitKey;

function keyByPassenger(
  records: SegmentSeatState,
  getUnitKey: (record: PassengerSeatState) => string | undefined,
): Record<string, string> {
  return Object.fromEntries(
    records.flatMap(record => {
      const unitKey = getUnitKey(record);
      return unitKey ? [[record.passengerKey, unitKey]] : [];
    }),
  );
}

interface Sale {
  /** The session's booking after the sale. */
  booking: Booking;
  records: SeatRecords;
}

interface SeatFeeOverride {
  feeKey: string;
  /** Before tax. */
  amount: number;
}

/**
 * Corrections for new seat fees. A seat that is cheaper than the paid one costs what was paid, because nothing is refunded. The
 * saved seat keeps its earlier price.
 */
export function getSeatFeeOverrides({ booking, records }: Sale): SeatFeeOverride[] {
  return booking.journeys
    .flatMap(({ segments }) => segments)
    .flatMap(segment =>
      getSegmentRecords(segment, records).flatMap(record => {
        const fee = findNewSeatFee(booking, segment, record);
        const isSaved = isSavedSeat(record);
        const cost = isSaved ? record.savedSeatCost : record.paidSeatCost;
        if (!fee?.passengerFeeKey || cost.beforeTax <= 0) return [];
        const added = signOfAmount(getFeePrice(fee) - cost.amount);
        const isRight = isSaved ? added === 0 : added >= 0;
        return isRight ? [] : { feeKey: fee.passengerFeeKey, amount: cost.beforeTax };
      }),
    );
}

/** Passengers who would have to pay for a new seat return to their saved seat, or to no seat. */
export const dropUnpaidSeats = (booking: Booking, records: SeatRecords): SeatRecords =>
  mapSeatRecords(booking, records, (segment, passengers) =>
    passengers.map(record => {
      const fee = findNewSeatFee(booking, segment, record);
      const isToPay = fee && signOfAmount(getFeePrice(fee) - record.paidSeatCost.amount) > 0;
      return isToPay ? { ...record, selectedUnitKey: record.committedUnitKey } : record;
    }),
  );

const findNewSeatFee = (
  booking: Booking,
  segment: BookingSegment,
  { passengerKey }: PassengerSeatState,
) =>
  getFeesOnFlight(getFees(booking, passengerKey), segment).find(
    fee => isSeatFee(fee) && fee.isConfirming,
  );

const getFees = ({ passengers }: Booking, passengerKey: string): readonly PassengerFee[] =>
  passengers.find(passenger => passenger.passengerKey === passengerKey)?.fees ?? [];

/** Removes the seats from a booking, and their price from its balance, to compare bookings regardless of seats. */
export function omitSeats(booking: Booking): Booking {
  const { breakdown, journeys, passengers } = booking;
  const seatCharges = passengers
    .flatMap(({ fees }) => fees)
    .filter(isSeatFee)
    .flatMap(({ serviceCharges }) => serviceCharges);
  const balanceDue = getBalanceDue(booking) - sumCharges(seatCharges);
  return {
    ...booking,
    breakdown: breakdown && { ...breakdown, balanceDue: Number(balanceDue.toFixed(2)) },
    journeys: journeys.map(journey => ({
      ...journey,
      segments: journey.segments.map(segment => ({
        ...segment,
        passengerSegment: segment.passengerSegment.map(passenger => ({ ...passenger, seats: [] })),
      })),
    })),
  };
}
