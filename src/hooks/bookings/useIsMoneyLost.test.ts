/** @sandbox */
import { act, renderHook } from '@testing-library/react';

import { misbehave, timeOutTokens } from '../../../tests/support/airline';
import { passTime, pressPay } from '../../../tests/support/pressPay';
import { addUnpaidBag } from '../../../tests/support/unpaidBag';
import { retrieveInStateBooking } from './bookingInState';
import { forgetIfLost, isMoneyUntold, moveAllMoneyOn } from './moneyOnItsWay';
import { fetchBookingRetrieveAsBooking } from './retrieveBooking';
import { useIsMoneyLost } from './useIsMoneyLost';

test('a page that is open hears that a payment is lost, and that the traveller has read of it', async () => {
  const other = await fetchBookingRetrieveAsBooking('RETURN', 'Reed');
  const booking = await fetchBookingRetrieveAsBooking('ONEWAY', 'Reed');
  const { result } = renderHook(() => [useIsMoneyLost(booking), useIsMoneyLost(other)]);
  await addUnpaidBag();
  await misbehave({ path: 'v3/booking', method: 'PUT', kind: 'status', status: 503, times: 2 });
  await act(async () => pressPay(await retrieveInStateBooking()));
  expect(result.current).toEqual([false, false]);

  passTime(30);
  await timeOutTokens();
  await act(() => moveAllMoneyOn());
  expect(result.current).toEqual([true, false]);
  // Nobody leaves that payment without a word, but everybody the next one.
  const later = await fetchBookingRetrieveAsBooking('ONEWAY', 'Reed');
  expect([booking, later].map(isMoneyUntold)).toEqual([true, false]);
  await act(() => forgetIfLost('ONEWAY'));
  expect(result.current).toEqual([false, false]);
  expect(isMoneyUntold(booking)).toBe(false);
});
