import type { Booking } from '@/model/records';

import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';

/** Puts the booking in state as it was last saved, without what was changed since, and stores it. */
export function reloadBooking({
  recordLocator = '',
  passengers,
}: Pick<Booking, 'recordLocator' | 'passengers'>): Promise<Booking> {
  // The first name may have been changed, and not saved.
  return fetchBookingRetrieveAsBooking(recordLocator, undefined, passengers[0]?.name?.last);
}
