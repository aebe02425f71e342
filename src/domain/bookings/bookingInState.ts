import type { Booking } from '@/model/records';
import { markReadsOutdated } from '@/services/request';
import { bookingEndpoints, type BookingRetrieval } from '@/services/reservations';
import {
  dropSession,
  isSessionInDoubt,
  getTransferRecords,
  travellerTokens,
} from '@/services/session';
import { reduxStore, setToken } from '@/state';

import { read } from '../common/requests';
import { BookingRefused, throwBookingError, throwRetrievalError } from './bookingErrors';
import { isSentInThisSession, resumePendingTransfers } from './pendingTransfers';
import { setSavedBooking } from './savedBooking';
import { requireSameTraveller } from './runExclusively';

/** The booking that the airline holds for this session, with its unsaved changes. */
export const retrieveInStateBooking = (): Promise<Booking> =>
  read(bookingEndpoints.getBooking, undefined);

/** Nothing when the airline has answered that it holds none. Without an answer it fails. */
export const findInStateBooking = (): Promise<Booking | undefined> =>
  read(bookingEndpoints.getBooking, undefined, throwBookingError).catch((failure: unknown) => {
    if (!(failure instanceof BookingRefused)) throw failure;
    return undefined;
  });

/** Nothing also without an answer. */
export const fetchBookingInStateAsBooking = (): Promise<Booking | undefined> =>
  retrieveInStateBooking().catch(() => undefined);

/**
 * Puts a booking in state as it was last saved. Call it only in turn: what was changed on the booking there before, and not
 * saved, is dropped. Money on its way needs that booking, so then the session is left to it, and the app takes a new one.
 */
export async function retrieveIntoSession(retrieval: BookingRetrieval): Promise<Booking> {
  await resumePendingTransfers(
    sent => isSentInThisSession(sent) || sent.recordLocator === retrieval.recordLocator,
  );
  const isSessionNeeded = (await getTransferRecords()).some(isSentInThisSession);
  if (isSessionNeeded) await reduxStore.dispatch(setToken(undefined));
  else if (isSessionInDoubt()) await dropSession();
  await travellerTokens.get(); // a new one may take a while
  requireSameTraveller();
  const retrieving = read(bookingEndpoints.getBookingRetrieve, retrieval, throwRetrievalError);
  // It is a read, but afterwards another booking is in state.
  const booking = await retrieving.finally(markReadsOutdated);
  setSavedBooking(booking);
  return booking;
}

/** The last name finds it. The first name may have been changed, and not saved. */
export const buildRetrieval = ({
  recordLocator = '',
  passengers,
}: Pick<Booking, 'recordLocator' | 'passengers'>): BookingRetrieval => ({
  recordLocator,
  lastName: passengers[0]?.name?.last,
});
