import { Cache } from '@/cache';
import type { Booking } from '@/model/records';
import type { BookingRetrieval } from '@/services/reservations';

import { BookingNotFound } from './bookingErrors';
import { buildRetrieval, retrieveIntoSession } from './bookingInState';
import { type BookingTrips, getBookingTrips } from './bookingTrips';
import { findStoredBooking, type LoadedBooking, storeBooking } from './storedBookings';
import { runExclusively } from './runExclusively';

interface RetrievedTrips extends BookingTrips {
  /** No answer came, so nobody knows whether there is such a booking. */
  hasFailed: boolean;
  /** The booking was found, but the phone could not keep it: it will be gone when the app closes. */
  isPhoneFull: boolean;
}

/** The trips of a booking that the traveller names. It never fails: `hasFailed` tells when it is not known. */
export async function fetchBookingRetrieve(
  recordLocator: string,
  lastName: string | undefined,
): Promise<RetrievedTrips> {
  let loaded: LoadedBooking;
  try {
    loaded = await retrieveExclusively(() => ({ recordLocator, lastName }));
  } catch (error) {
    const hasFailed = !(error instanceof BookingNotFound);
    return { userTrips: [], isPastBooking: false, hasFailed, isPhoneFull: false };
  }
  const isPhoneFull = !(await storeBooking(loaded));
  return { ...(await getBookingTrips(loaded.booking)), hasFailed: false, isPhoneFull };
}

/** For a booking that the app has shown. Since then its last name may have been corrected, and the phone may have learned it. */
export async function fetchBookingRetrieveAsBooking(
  recordLocator: string,
  shownLastName: string | undefined,
): Promise<Booking> {
  const loaded = await retrieveExclusively(async () => {
    const stored = await findStoredBooking(recordLocator);
    const lastName = stored?.passengers[0]?.name?.last ?? shownLastName;
    return { recordLocator, lastName };
  });
  await storeBooking(loaded);
  return loaded.booking;
}

/** Puts the booking in state as it was last saved, without what was changed since, and stores it. */
export function reloadBooking(
  booking: Pick<Booking, 'recordLocator' | 'passengers'>,
): Promise<Booking> {
  const { recordLocator, lastName } = buildRetrieval(booking);
  return fetchBookingRetrieveAsBooking(recordLocator, lastName);
}

/** Asks for the booking's name only in its turn: while it waits, the phone may learn that the name was corrected. */
const retrieveExclusively = (
  getRetrieval: () => BookingRetrieval | Promise<BookingRetrieval>,
): Promise<LoadedBooking> =>
  runExclusively(async () => {
    const load = Cache.beginLoad();
    return { load, booking: await retrieveIntoSession(await getRetrieval()) };
  });
