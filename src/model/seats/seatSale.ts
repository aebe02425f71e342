import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import { getFeesOnFlight } from '../bags/ancillarySelections';
import { getItems, isDiscount, sumAmounts } from '../cart/chargeItems';
import { SEAT_FEE_CODES } from '../codes/fees';
import { ChargeType } from '../enumerations/charges';
import type { Booking } from '../records/booking';
import type { BookingSegment } from '../records/bookingJourney';
import type { PassengerFee } from '../records/bookingPassenger';
import type { PassengerSeatState, SeatRecords, SegmentSeatState } from '../records/seatSelection';
import { arrayDifference } from '../utilities/lists';
import { getRecords, getSeatInState, mapRecords } from './seatSelection';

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
      const moving = getRecords(segment, records).filter(
        record => record.selectedUnitKey !== getSeatInState(segment, record),
      );
      if (moving.length === 0) return [];
      const waived = moving.filter(isFreeToTakeBack);
      return {
        journeyKey,
        toDelete: keyByPassenger(moving, record => getSeatInState(segment, record)),
        toSell: keyByPassenger(arrayDifference(moving, waived), getChosenSeat),
        toWaive: keyByPassenger(waived, getChosenSeat),
      };
    }),
  );
}

const isSavedSeat = ({ selectedUnitKey, committedUnitKey }: PassengerSeatState) =>
  selectedUnitKey !== undefined && selectedUnitKey === committedUnitKey;

const isFreeToTakeBack = (record: PassengerSeatState) =>
  isSavedSeat(record) && isSameAmount(record.paidSeatAmount, 0);

const getChosenSeat = ({ selectedUnitKey }: PassengerSeatState) => selectedUnitKey;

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
  savedBooking: Booking;
  records: SeatRecords;
}

interface SeatFeeOverride {
  feeKey: string;
  /** Before tax. */
  amount: number;
}

/**
 * Which new seats must cost what the saved one had cost: a cheaper one, as nothing is paid back, and the saved one itself,
 * whatever its price is by now.
 */
export function getSeatFeeOverrides({ booking, savedBooking, records }: Sale): SeatFeeOverride[] {
  return booking.journeys
    .flatMap(({ segments }) => segments)
    .flatMap(segment =>
      getRecords(segment, records).flatMap(record => {
        const fee = findNewSeatFee(booking, segment, record);
        const amount = getSavedPrice(savedBooking, segment, record);
        if (!fee?.passengerFeeKey || amount <= 0) return [];
        const added = signOfAddedPrice(fee, record);
        const isRight = isSavedSeat(record) ? added === 0 : added >= 0;
        return isRight ? [] : { feeKey: fee.passengerFeeKey, amount };
      }),
    );
}

/** Whoever has to pay for a new seat goes back to the saved one, or to none. */
export const giveUpPaidSeats = (booking: Booking, records: SeatRecords): SeatRecords =>
  mapRecords(booking, records, (segment, people) =>
    people.map(record => {
      const fee = findNewSeatFee(booking, segment, record);
      const isPaid = fee && signOfAddedPrice(fee, record) > 0;
      return isPaid ? { ...record, selectedUnitKey: record.committedUnitKey } : record;
    }),
  );

/** Beyond what the saved seat had cost. */
const signOfAddedPrice = ({ serviceCharges }: PassengerFee, record: PassengerSeatState) =>
  signOfAmount(sumAmounts(getItems(serviceCharges)) - record.paidSeatAmount);

const findNewSeatFee = (
  booking: Booking,
  segment: BookingSegment,
  { passengerKey }: PassengerSeatState,
) =>
  getFeesOnFlight(getFees(booking, passengerKey), segment).find(
    fee => isSeat(fee) && fee.isConfirming,
  );

const isSeat = ({ code = '' }: PassengerFee) => SEAT_FEE_CODES.includes(code);

/** Before tax, which the airline adds by itself. */
function getSavedPrice(
  savedBooking: Booking,
  segment: BookingSegment,
  { passengerKey }: PassengerSeatState,
): number {
  const charges = getFeesOnFlight(getFees(savedBooking, passengerKey), segment)
    .filter(isSeat)
    .flatMap(({ serviceCharges }) => serviceCharges)
    .filter(charge => charge.type === ChargeType.ServiceCharge || isDiscount(charge));
  return sumAmounts(getItems(charges));
}

const getFees = ({ passengers }: Booking, passengerKey: string): readonly PassengerFee[] =>
  passengers.find(passenger => passenger.passengerKey === passengerKey)?.fees ?? [];

/** For a comparison of bookings in which seats and what they cost do not count. */
export function withoutSeats(booking: Booking): Booking {
  const { breakdown, journeys, passengers } = booking;
  const seatCharges = passengers
    .flatMap(({ fees }) => fees)
    .filter(isSeat)
    .flatMap(({ serviceCharges }) => serviceCharges);
  const balanceDue = (breakdown?.balanceDue ?? 0) - sumAmounts(getItems(seatCharges));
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
