import { CacheWriteMode } from '@/cache';
import { ToldError } from '@/model/errors';
import type { Booking } from '@/model/records';

import { storeIfPossible } from '../common/loads';
import { type BookingTrips, getBookingTrips } from './bookingTrips';
import { BookingRefused, type LoadedBooking, loadIntoState } from './ownBooking';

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
    loaded = await loadIntoState({ recordLocator, firstName, lastName });
  } catch (error) {
    const isUnanswered = !(error instanceof BookingRefused);
    return { userTrips: [], isPastBooking: false, isUnanswered, isLost: false };
  }
  const isLost = isStored && !(await store(loaded));
  return { ...(await getBookingTrips(loaded.booking)), isUnanswered: false, isLost };
}

/**
 * The airline finds no booking under the last name that the phone has stored. Perhaps it is gone, perhaps only the name was
 * corrected: nobody knows, so what is stored stays.
 */
export class BookingNotFound extends ToldError {
  override name = 'BookingNotFound';

  constructor() {
    super({
      title: 'myTrips.retrieveBooking.modal.noBookingFoundTitle',
      message: 'myTrips.bookingNotFound.message',
    });
  }
}

export async function fetchBookingRetrieveAsBooking(
  recordLocator: string,
  firstName: string | undefined,
  lastName: string | undefined,
): Promise<Booking> {
  const loaded = await loadIntoState({ recordLocator, firstName, lastName }).catch(
    (error: unknown) => {
      throw error instanceof BookingRefused ? new BookingNotFound() : error;
    },
  );
  await store(loaded);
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

const store = ({ load, booking }: LoadedBooking) =>
  storeIfPossible(
    load.write(transaction => transaction.create('CacheBooking', booking, CacheWriteMode.LOOSE)),
  );
