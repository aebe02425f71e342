/** @sandbox */
import { act, renderHook } from '@testing-library/react';

import { addUnpaidBag } from '../../../tests/support/addUnpaidBag';
import { injectFault, timeOutTokens } from '../../../tests/support/airline';
import { advancePhoneClock, payBalanceDue } from '../../../tests/support/payBalanceDue';
import { retrieveInStateBooking } from './bookingInState';
import {
  hasUnreportedTransfer,
  markLostTransferReported,
  resumePendingTransfers,
} from './pendingTransfers';
import { fetchBookingRetrieveAsBooking } from './retrieveBooking';
import { useHasLostTransfer } from './useHasLostTransfer';

test('an open screen is updated when a payment is lost, and when that is reported', async () => {
  const other = await fetchBookingRetrieveAsBooking('RETURN', 'Reed');
  const booking = await fetchBookingRetrieveAsBooking('ONEWAY', 'Reed');
  const { result } = renderHook(() => [useHasLostTransfer(booking), useHasLostTransfer(other)]);
  await addUnpaidBag();
  await injectFault({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 503, times: 2 });
  await act(async () => payBalanceDue(await retrieveInStateBooking()));
  expect(result.current).toEqual([false, false]);

  advancePhoneClock(30);
  await timeOutTokens();
  await act(() => resumePendingTransfers());
  expect(result.current).toEqual([true, false]);
  // The screen that sent the lost payment still has to report it. A screen that is opened later does not.
  const later = await fetchBookingRetrieveAsBooking('ONEWAY', 'Reed');
  expect([booking, later].map(hasUnreportedTransfer)).toEqual([true, false]);
  await act(() => markLostTransferReported('ONEWAY'));
  expect(result.current).toEqual([false, false]);
  expect(hasUnreportedTransfer(booking)).toBe(false);
});
