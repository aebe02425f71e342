import { isSameAmount } from '../amounts/compareAmounts';
import { getCart } from '../cart/cart';
import { sumCharges } from '../cart/chargeItems';
import { ShoppingCartType } from '../enumerations/charges';
import type { Booking } from '../records/booking';
import type { SeatMap, SeatMapUnit } from '../records/seatMap';
import type { PassengerSeatState, SeatRecords } from '../records/seatSelection';
import { arraySum } from '../utilities/lists';

interface Bookings {
  /** As it is in state. */
  booking: Booking;
  /** As it was before its debts. */
  settledBooking: Booking;
}

type Buyer = Pick<
  PassengerSeatState,
  'passengerKey' | 'committedUnitKey' | 'savedSeatCost' | 'paidSeatCost'
>;

/** What the seat adds to what the passenger has paid. Nothing is given back for a cheaper seat. */
export function getPrice(unit: SeatMapUnit, { fees }: SeatMap, buyer: Buyer): number {
  const { passengerKey, committedUnitKey, savedSeatCost, paidSeatCost } = buyer;
  const addToPaid = (amount: number) => Math.max(0, amount - paidSeatCost.amount);
  // The price may have risen since.
  if (committedUnitKey && unit.unitKey === committedUnitKey) return addToPaid(savedSeatCost.amount);
  const group = fees
    .find(fee => fee.passengerKey === passengerKey)
    ?.groups.find(candidate => candidate.group === unit.group);
  const charges = (group?.fees ?? []).flatMap(({ serviceCharges = [] }) => serviceCharges);
  return addToPaid(sumCharges(charges));
}

/**
 * In a flight change: what the seats in state cost beyond what is paid for those of the flights given up. If it is negative,
 * that much is left as a credit.
 */
export function getFlightChangeSeatsTotal({ booking, settledBooking }: Bookings): number {
  const { seatsTotal } = getCart({
    booking,
    snapshot: { committedSnapshot: settledBooking },
    shoppingCartType: ShoppingCartType.ChangeFlight,
  });
  // A sum that is off by a trifle is no credit.
  return isSameAmount(seatsTotal, 0) ? 0 : seatsTotal;
}

/** What all chosen seats cost. In a flight change, what has changed since is added to its total. */
export function getTotalFees(records: SeatRecords, flightChangeSeatsTotal?: number): number {
  const passengers = Object.values(records).flat();
  const chosen = arraySum(passengers, ({ seatFee = 0 }) => seatFee);
  if (flightChangeSeatsTotal === undefined) return chosen;
  const inState = arraySum(passengers, ({ inStateSeatFee = 0 }) => inStateSeatFee);
  return flightChangeSeatsTotal + chosen - inState;
}
