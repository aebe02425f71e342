/** @sandbox */
import { act, renderHook, waitFor } from '@testing-library/react';

import { authenticateUser } from '@/hooks/account';
import { fetchBookingRetrieve } from '@/hooks/bookings';
import { signOutUser } from '@/services/session';
import { reduxStore, tripsChanged } from '@/state';

import { calmDown, getRequests } from '../../../../tests/support/airline';
import { focusChanges, Screen } from '../../../../tests/support/screen';
import { useMyTripsScreen } from './useMyTripsScreen';

const BOOKING = 'graph/GetBooking';

const showScreen = () =>
  renderHook(() => useMyTripsScreen({ scrollToItem() {} }), { wrapper: Screen }).result;

beforeEach(calmDown);

test('bookings are read anew when the traveller asks for it, and after a check-in', async () => {
  await fetchBookingRetrieve('ONTIME', undefined, 'Reed');
  const screen = showScreen();
  const untilLoaded = () =>
    waitFor(() => expect(screen.current.futureTrips[0]).toMatchObject({ loading: false }));
  await untilLoaded();
  expect(await getRequests(BOOKING)).toHaveLength(0);

  await act(() => screen.current.onRefresh());
  expect(await getRequests(BOOKING)).toHaveLength(1);

  const comeBack = () => {
    act(() => focusChanges.tell('blur'));
    act(() => focusChanges.tell('focus'));
  };
  comeBack();
  act(() => void reduxStore.dispatch(tripsChanged()));
  comeBack();
  comeBack();
  await waitFor(() => expect(screen.current.isRefreshing).toBe(false));
  expect(await getRequests(BOOKING)).toHaveLength(2);
});

test('nothing is left of a member who is signed out', async () => {
  await authenticateUser('kim@brevan.test', 'Brevan123');
  const screen = showScreen();
  await waitFor(() => expect(screen.current.futureTrips).toHaveLength(6));
  await act(() => signOutUser());
  await waitFor(() => expect(screen.current.futureTrips).toHaveLength(0));
  expect(screen.current).toMatchObject({ isAnonymousUser: true, isLoading: false });
});
