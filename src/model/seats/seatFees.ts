import { isSameAmount } from '../amounts/compareAmounts';
import { getCart } from '../cart/cart';
import { sumCharges } from '../cart/chargeItems';
import { ShoppingCartType } from '../enumerations/charges';
import type { Booking } from '../records/booking';
import type { SeatMap, SeatMapUnit } from '../records/seatMap';
import type { PassengerSeatState, SeatRecords } from '../records/seatSelection';
import { arraySum } from '../utilities/lists';

interface Bookings {
  /** The session's booking. */
  booking: Booking;
  /** The booking as far as it is paid. */
  settledBooking: Booking;
}

type Buyer = Pick<
  PassengerSeatState,
  'passengerKey' | 'committedUnitKey' | 'savedSeatCost' | 'paidSeatCost'
>;

/**
 * What the passenger still has to pay for the seat. It is 0 for a cheaper seat than the paid one, because nothing is refunded.
 */
export function getPrice(unit: SeatMapUnit, { fees }: SeatMap, buyer: Buyer): number {
  const { passengerKey, committedUnitKey, savedSeatCost, paidSeatCost } = buyer;
  const addToPaid = (amount: number) => Math.max(0, amount - paidSeatCost.amount);
  // The saved seat keeps its price, even if the seat map now shows a higher one.
  if (committedUnitKey && unit.unitKey === committedUnitKey) return addToPaid(savedSeatCost.amount);
  const group = fees
    .find(fee => fee.passengerKey === passengerKey)
    ?.groups.find(candidate => candidate.group === unit.group);
  const charges = (group?.fees ?? []).flatMap(({ serviceCharges = [] }) => serviceCharges);
  return addToPaid(sumCharges(charges));
}

/**
 * During a flight change, what the seats in the session's booking cost beyond what is paid for the seats on the replaced flights.
 * A negative total is a credit.
 */
export function getFlightChangeSeatsTotal({ booking, settledBooking }: Bookings): number {
  const { seatsTotal } = getCart({
    booking,
    snapshot: { committedSnapshot: settledBooking },
    shoppingCartType: ShoppingCartType.ChangeFlight,
  });
  // A rounding error is not a credit.
  return isSameAmount(seatsTotal, 0) ? 0 : seatsTotal;
}

/**
 * The total price of the selected seats. During a flight change, this is `flightChangeSeatsTotal`, plus what the selected seats
 * cost beyond the seats in the session's booking.
 */
export function getTotalFees(records: SeatRecords, flightChangeSeatsTotal?: number): number {
  const passengers = Object.values(records).flat();
  const chosen = arraySum(passengers, ({ seatFee = 0 }) => seatFee);
  if (flightChangeSeatsTotal === undefined) return chosen;
  const inState = arraySum(passengers, ({ inStateSeatFee = 0 }) => inStateSeatFee);
  return flightChangeSeatsTotal + chosen - inState;
}
