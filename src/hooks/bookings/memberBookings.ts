import { addTimespan, DateFormatVariant, getFormattedDate } from '@/model/dates';
import type { BookingByPassenger } from '@/model/records';
import { clock } from '@/platform/clock';
import { bookingEndpoints, type BookingPeriod } from '@/services/reservations';

import { read } from '../common/requests';

/** The bookings in which the member flies, in the period that the app shows. */
export const fetchBookingsByPassenger = (): Promise<BookingByPassenger[]> =>
  read(bookingEndpoints.getBookingsByPassenger, getShownPeriod());

function getShownPeriod(): BookingPeriod {
  const now = clock.now();
  const write = (date: Date) => getFormattedDate(date, DateFormatVariant.ISO8601FullDate, false);
  return {
    startDate: write(addTimespan(now, { days: -3 })),
    endDate: write(addTimespan(now, { months: 12 })),
  };
}

/** Those with the next departures. A flight that was due within the last hour may not have left yet. */
export function pickNextDepartures(
  bookings: readonly BookingByPassenger[],
  count: number,
): BookingByPassenger[] {
  const now = clock.now();
  const write = (date: Date) => getFormattedDate(date, DateFormatVariant.ISO8601FullDate, true);
  const earliest = write(addTimespan(now, { hours: -1 }));
  return bookings
    .flatMap(booking => {
      const departure = booking.segments
        .map(({ designator }) => designator.departure ?? write(now))
        .find(each => each >= earliest);
      return departure ? [{ booking, departure }] : [];
    })
    .sort((a, b) => a.departure.localeCompare(b.departure))
    .slice(0, count)
    .map(({ booking }) => booking);
}
