import type { Booking, PaymentSettings, UserTrip } from '@/model/records';
import { sleep } from '@/model/utilities';
import { bookingEndpoints, type FeeOverrides } from '@/services/reservations';

import { getPaymentSettings } from '../businessRules/settings';
import { change, read } from '../common/requests';
import { getBookingTrips } from './bookingTrips';

/** The booking that the airline holds for this session, with its unsaved changes. */
export const retrieveInStateBooking = (): Promise<Booking> =>
  read(bookingEndpoints.getBooking, undefined);

/** For steps after which there may be none. */
export const fetchBookingInStateAsBooking = (): Promise<Booking | undefined> =>
  retrieveInStateBooking().catch(() => undefined);

export async function fetchBookingInState(): Promise<UserTrip[]> {
  const booking = await fetchBookingInStateAsBooking();
  return booking ? (await getBookingTrips(booking)).userTrips : [];
}

export const overrideFees = (fees: FeeOverrides): Promise<unknown> =>
  change(bookingEndpoints.putBookingFees, fees);

/** The booking once its last payment has been settled; nothing if that takes too long. */
export async function retrieveBookingStatusAsync(): Promise<Booking | undefined> {
  // The card may have been charged already. Its outcome is asked for, whatever else fails.
  const settings: PaymentSettings = await getPaymentSettings().catch(() => ({}));
  const {
    maxPaymentQueries = 5,
    secondsTillStartPaymentQuery = 1,
    secondsTillRepeatPaymentQuery = 1,
  } = settings;

  for (let query = 0; query < maxPaymentQueries; query++) {
    const isFirst = query === 0;
    await sleep(1000 * (isFirst ? secondsTillStartPaymentQuery : secondsTillRepeatPaymentQuery));
    const booking = await read(bookingEndpoints.getBookingStatus, undefined).catch(() => undefined);
    if (booking) return booking;
  }
  return undefined;
}
