/** @sandbox */
import { act, renderHook } from '@testing-library/react';

import { fetchBookingRetrieve } from '@/hooks/bookings';
import { openCheckIn } from '@/hooks/checkIn';
import { NavigationIdentifier } from '@/state';

import { Screen } from '../../../../tests/support/screen';
import { useCheckInPassengerSelection } from './useCheckInPassengerSelection';

test('whoever can check in is selected, until the traveller leaves somebody out', async () => {
  const { userTrips } = await fetchBookingRetrieve('FAMILY', undefined, 'Reed');
  await openCheckIn(userTrips[0]!, NavigationIdentifier.HomeScreen);
  const openStep = () =>
    act(async () => renderHook(useCheckInPassengerSelection, { wrapper: Screen }).result);

  const step = await openStep();
  expect(step.current.selectedPaxKeys).toEqual(['P-1', 'P-2']);
  act(() => step.current.onPassengerSelect('P-1', false));
  await act(async () => step.current.onContinue());
  expect((await openStep()).current.selectedPaxKeys).toEqual(['P-2']);
});
