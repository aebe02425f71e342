import { Cache } from '@/cache';
import type { Booking } from '@/model/records';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { isOvertakenCommit, type RequestFailure } from '@/services/request';
import { type BookingCommit, bookingEndpoints } from '@/services/reservations';

import { change } from '../common/requests';
import { BookingRefused, throwBookingError, UnsavedChangesLost } from './bookingErrors';
import { fetchBookingInStateAsBooking, findInStateBooking } from './bookingInState';
import { noteSaved } from './savedBooking';
import { giveWay, SavedElsewhere } from './savedElsewhere';
import { renewStoredBooking } from './storedBookings';

export const DEFAULT_COMMIT: BookingCommit = {
  receivedBy: '',
  restrictionOverride: false,
  notifyContacts: false,
  comments: [],
  contactTypesToNotify: [],
};

/**
 * Saves the booking in state, as part of a step; without a record locator it is a new one. Resolves to the booking as it
 * is then, or to nothing if it was saved but cannot be read.
 */
export async function commitBooking(
  recordLocator?: string,
  commit = DEFAULT_COMMIT,
): Promise<Booking | undefined> {
  const load = Cache.beginLoad();
  await (recordLocator ? saveChanges(commit) : change(bookingEndpoints.postBooking, commit));
  const booking = await fetchBookingInStateAsBooking();
  noteSaved(booking);
  if (booking) await renewStoredBooking({ load, booking });
  return booking;
}

async function saveChanges(body: BookingCommit): Promise<void> {
  const params = { allowConcurrentChanges: false };
  try {
    await change(bookingEndpoints.putBooking, { params, body }, throwCommitError);
  } catch (failure) {
    if (!(failure instanceof SavedElsewhere)) throw failure;
    const inState = await findInStateBooking();
    if (!inState) throw new BookingRefused('The booking to be saved is no longer in state');
    await giveWay(inState);
  }
}

function throwCommitError(failure: RequestFailure | Error): never {
  if (isOvertakenCommit(failure)) throw new SavedElsewhere();
  throwBookingError(failure);
}

const ATTEMPTS = 2;

/** `commitBooking`, once more when it fails: what the next retrieval would drop has cost the traveller money or time. */
export async function commitPersistently(
  ...request: Parameters<typeof commitBooking>
): Promise<Booking | undefined> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await commitBooking(...request);
    } catch (failure) {
      const isOvertaken =
        failure instanceof UnsavedChangesLost || failure instanceof SavedElsewhere;
      if (isOvertaken || attempt === ATTEMPTS) throw failure;
      logger.log(convertErrorToLoggerEvent('commitBooking', failure));
    }
  }
}
