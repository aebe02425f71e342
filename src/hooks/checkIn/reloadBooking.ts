import type { Booking } from '@/model/records';

import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';

/** Puts the booking in state as it was last saved, without what was changed since, and stores it. */
export function reloadBooking({
  recordLocator = '',
  passengers,
}: Pick<Booking, 'recordLocator' | 'passengers'>): Promise<Booking> {
  const { first, last } = passengers[0]?.name ?? {};
  return fetchBookingRetrieveAsBooking(recordLocator, first, last);
}
