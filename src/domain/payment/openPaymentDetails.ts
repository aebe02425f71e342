import { isSameAmount } from '@/model/amounts';
import type { PaymentFlowType } from '@/model/enumerations';
import { getBalanceDue } from '@/model/bookings';
import type { Booking } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { isSameExceptBilling } from '../bookings/compareBookings';
import { isPaidOrPending } from './paymentFacts';
import { fetchPaymentFees } from './paymentFees';
import { withBookingToPay } from './withBookingToPay';

interface DueBooking {
  flowType: PaymentFlowType;
  /** As it was last read in state. */
  booking: Booking;
}

/** Lets the traveller pay by card. Answers "pending" instead when an earlier payment is still under way that covers it. */
export async function openPaymentDetails(due: DueBooking): Promise<'opened' | 'pending'> {
  // A card that was declined has left the booking saved, with the address for its bill.
  const isOwnChange = (now: Booking) =>
    isSameExceptBilling(now, due.booking) &&
    isSameAmount(getBalanceDue(now), getBalanceDue(due.booking));
  const { booking, paymentFees } = await withBookingToPay({ ...due, isOwnChange }, async known => ({
    booking: known,
    paymentFees: isPaidOrPending(known) ? [] : await fetchPaymentFees(known),
  }));
  if (isPaidOrPending(booking)) return 'pending';
  openScreen(NavigationIdentifier.PaymentDetailsScreen, {
    flowType: due.flowType,
    booking,
    paymentFees,
  });
  return 'opened';
}
