import { isBalanceDue } from '@/model/bookings';
import type { Booking } from '@/model/records';

import { findStoredBooking } from '../bookings/storedBookings';

/**
 * Resolves to the session's booking. While something is still to be paid, the stored booking replaces it if possible, because
 * unpaid extras would cost passengers on a Basic fare their boarding pass.
 */
export const omitUnpaidExtras = async (inState: Booking): Promise<Booking> =>
  (isBalanceDue(inState) && (await findStoredBooking(inState.recordLocator))) || inState;
