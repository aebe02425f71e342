import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import { getFeesOnFlight } from '../bags/ancillarySelections';
import { getFeePrice, sumCharges } from '../cart/chargeItems';
import { isSeatFee } from '../cart/seatAdjustment';
import { getBalanceDue } from '../bookings/balanceDue';
import type { Booking } from '../records/booking';
import type { BookingSegment } from '../records/bookingJourney';
import type { PassengerFee } from '../records/bookingPassenger';
import type { PassengerSeatState, SeatRecords, SegmentSeatState } from '../records/seatSelection';
import { arrayDifference } from '../utilities/lists';
import { getSegmentRecords, getUnitKeyInState, mapSeatRecords } from './seatSelection';

/** What has to happen to the seats of one flight: the unit keys, by passenger key. */
interface SegmentSeatSale {
  journeyKey: string | undefined;
  toDelete: Record<string, string>;
  toSell: Record<string, string>;
  /** Saved seats that had cost nothing, and are taken back without a fee. */
  toWaive: Record<string, string>;
}

/**
 * The way from the seats that the booking in state holds to the chosen ones. What an earlier attempt has done is no longer
 * part of it.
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
  /** As it is in state after the sale. */
  booking: Booking;
  records: SeatRecords;
}

interface SeatFeeOverride {
  feeKey: string;
  /** Before tax. */
  amount: number;
}

/**
 * Which new seats must not cost what the airline asks by now: one that is cheaper than what was paid, as nothing is paid back,
 * and the saved one.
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

/** Whoever has to pay for a new seat goes back to the saved one, or to none. */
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

/** For a comparison of bookings in which seats and what they cost do not count. */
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
