import { isBalanceDue } from '@/model/bookings';
import type { Booking } from '@/model/records';

import { findStoredBooking } from '../bookings/storedBookings';

/** By the booking in state, extras that are still to be paid would cost their buyer the boarding pass on a Basic fare. */
export const omitUnpaidExtras = async (inState: Booking): Promise<Booking> =>
  (isBalanceDue(inState) && (await findStoredBooking(inState.recordLocator))) || inState;
