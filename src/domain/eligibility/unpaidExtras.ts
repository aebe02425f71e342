import { isBalanceDue } from '@/model/bookings';
import type { Booking } from '@/model/records';

import { findStoredBooking } from '../bookings/storedBookings';

/**
 * If something in the session's booking is still to be paid, resolves to the stored booking instead, if there is one. On a Basic
 * fare, unpaid extras would otherwise cost the passenger their boarding pass.
 */
export const omitUnpaidExtras = async (inState: Booking): Promise<Booking> =>
  (isBalanceDue(inState) && (await findStoredBooking(inState.recordLocator))) || inState;
