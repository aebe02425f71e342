import { CacheWriteMode } from '@/cache';
import type { Booking } from '@/model/records';

import { storeIfPossible } from '../common/loads';
import { type BookingTrips, getBookingTrips } from './bookingTrips';
import { BookingNotFound, type LoadedBooking, loadIntoState } from './ownBooking';
import { getStoredBookings } from './storedBookings';

interface RetrievedTrips extends BookingTrips {
  /** No answer came, so nobody knows whether there is such a booking. */
  isUnanswered: boolean;
  /** The booking was found, but the phone could not keep it: it will be gone when the app closes. */
  isLost: boolean;
}

/** The trips of a booking that the traveller names. It never fails: `isUnanswered` tells when it is not known. */
export async function fetchBookingRetrieve(
  recordLocator: string,
  firstName: string | undefined,
  lastName: string | undefined,
  isStored = true,
): Promise<RetrievedTrips> {
  let loaded: LoadedBooking;
  try {
    loaded = await loadIntoState(() => ({ recordLocator, firstName, lastName }));
  } catch (error) {
    const isUnanswered = !(error instanceof BookingNotFound);
    return { userTrips: [], isPastBooking: false, isUnanswered, isLost: false };
  }
  const isLost = isStored && !(await storeBooking(loaded));
  return { ...(await getBookingTrips(loaded.booking)), isUnanswered: false, isLost };
}

/** For a booking that the app has shown. Since then its last name may have been corrected, and the phone may have learned it. */
export async function fetchBookingRetrieveAsBooking(
  recordLocator: string,
  firstName: string | undefined,
  shownLastName: string | undefined,
): Promise<Booking> {
  const loaded = await loadIntoState(async () => {
    const stored = (await getStoredBookings()).find(it => it.recordLocator === recordLocator);
    const lastName = stored?.passengers[0]?.name?.last ?? shownLastName;
    return { recordLocator, firstName, lastName };
  });
  await storeBooking(loaded);
  return loaded.booking;
}

/** Puts the booking in state as it was last saved, without what was changed since, and stores it. */
export function reloadBooking({
  recordLocator = '',
  passengers,
}: Pick<Booking, 'recordLocator' | 'passengers'>): Promise<Booking> {
  // The first name may have been changed, and not saved.
  return fetchBookingRetrieveAsBooking(recordLocator, undefined, passengers[0]?.name?.last);
}

export const storeBooking = ({ load, booking }: LoadedBooking) =>
  storeIfPossible(
    load.write(transaction => transaction.create('CacheBooking', booking, CacheWriteMode.LOOSE)),
  );
