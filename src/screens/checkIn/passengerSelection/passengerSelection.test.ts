/** @sandbox */
import { act, renderHook } from '@testing-library/react';

import { fetchBookingRetrieve, retrieveInStateBooking } from '@/domain/bookings';
import { openCheckIn } from '@/domain/checkIn';
import { changeExtras } from '@/domain/extras';
import { getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import { addUnpaidBag } from '../../../../tests/support/addUnpaidBag';
import { Screen } from '../../../../tests/support/screen';
import { useCheckInPassengerSelection } from './useCheckInPassengerSelection';

// P-1 and P-2 both start out selected. P-1 is then dropped after an unpaid bag has been added, and
// the final balance of 0 shows that continuing has removed the bag along with the passenger.
test('all passengers who can check in are selected at first, and a deselected passenger loses their unpaid extras', async () => {
  const { userTrips } = await fetchBookingRetrieve('FAMILY', 'Reed');
  await openCheckIn(userTrips[0]!, NavigationIdentifier.HomeScreen);
  // Each call mounts the hook anew, so its state initialisers read the store again. A mere
  // rerender would keep the old local selection and prove nothing about what was stored.
  const openStep = () =>
    act(async () => renderHook(useCheckInPassengerSelection, { wrapper: Screen }).result);

  const step = await openStep();
  expect(step.current.selectedPaxKeys).toEqual(['P-1', 'P-2']);
  const { booking } = getCheckIn(reduxStore.getState());
  if (!booking) throw new Error('There is no check-in');
  await changeExtras(booking, () => addUnpaidBag());
  act(() => step.current.onPassengerSelect('P-1', false));
  await act(async () => step.current.onContinue());
  expect((await openStep()).current.selectedPaxKeys).toEqual(['P-2']);
  expect((await retrieveInStateBooking()).breakdown?.balanceDue).toBe(0);
});
