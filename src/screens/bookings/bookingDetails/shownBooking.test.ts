/** @sandbox */
import { type BookingDetails, loadBookingDetails } from '@/domain/bookingDetails';
import { fetchBookingRetrieve } from '@/domain/bookings';

import { clearFaultsAndRequests, injectFault } from '../../../../tests/support/airline';
import { getShownBooking } from './shownBooking';

afterEach(clearFaultsAndRequests);

test.each([
  ['UNPAID', 'actionRequired'],
  ['LITTLE', 'seeAgent'],
  ['ONTIME', undefined],
])(
  '%s shows the same message while the business rules are loading, with them, and without them',
  async (name, reason) => {
    const { userTrips } = await fetchBookingRetrieve(name, 'Reed');
    const told: unknown[] = [];
    const show = (details: BookingDetails | undefined) => {
      const circumstances = {
        isDeclinedPaymentLimitReached: false,
        isBookingAlreadyInState: false,
      };
      const { message } = getShownBooking(details!, 0, circumstances)!.trip;
      told.push(message?.reason);
    };
    show(await loadBookingDetails(userTrips, { show }));
    await injectFault({ path: 'BusinessRules', kind: 'status', status: 400 });
    show(await loadBookingDetails(userTrips));
    expect(told).toEqual([reason, reason, reason]);
  },
);
