/*
 * Compares the selection before a choice with the one after it and joins the differences into a
 * single text, using the cart's own label for the total.
 */
import { localize } from '@/localization';
import type { PassengerSeatState } from '@/model/records';
import {
  getCurrentPassenger,
  getCurrentPassengers,
  getTotalFees,
  type SeatSelection,
} from '@/model/seats';
import { getCartTotalLabel } from '@/widgets/cart';

/** What the screen reader announces after a choice: changed seats with the new total, and the next passenger. May be empty. */
export function getSelectionAnnouncement(
  before: SeatSelection,
  after: SeatSelection,
  flightChangeSeatsTotal?: number,
): string {
  const known = getCurrentPassengers(before);
  // Compares by identity, so a passenger counts as moved if their record was replaced. Passengers
  // who keep their seat must keep the same object.
  const moved = getCurrentPassengers(after).filter(passenger => !known.includes(passenger));
  const seats = moved.map(passenger => {
    const seat = passenger.selectedUnitDesignator;
    return `${getName(passenger)} ${seat ?? localize('seatSelection.cart.passenger.unselected')}`;
  });
  const total = getCartTotalLabel({
    totalTitle: localize('summary.cart.total'),
    totalPrice: getTotalFees(after.records, flightChangeSeatsTotal),
  });
  const isNewPassenger = after.passengerKey !== before.passengerKey;
  const next = isNewPassenger && getCurrentPassenger(after);
  const nextPassengerText =
    next && `${getName(next)}, ${localize('seatSelection.cart.passenger.selected')}`;
  // Parts that do not apply are false and are dropped before joining, which avoids stray
  // separators.
  return [...seats, moved.length > 0 && total, nextPassengerText].filter(Boolean).join('. ');
}

const getName = ({ firstName, lastName }: PassengerSeatState) => `${firstName} ${lastName}`;
