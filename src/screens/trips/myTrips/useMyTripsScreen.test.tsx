/** @sandbox */
import { act, renderHook, waitFor } from '@testing-library/react';

import { authenticateUser } from '@/domain/account';
import { fetchBookingRetrieve, fetchBookings } from '@/domain/bookings';
import { phone } from '@/platform/phone.web';
import { signOutUser } from '@/services/session';
import { reduxStore, tripsChanged } from '@/state';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../../tests/support/airline';
import { focusChanges, Screen } from '../../../../tests/support/screen';
import { useMyTripsScreen } from './useMyTripsScreen';

const BOOKING = 'graph/GetBooking';
const LIST = 'v1/user/bookingsbypassenger';

const showScreen = () =>
  renderHook(() => useMyTripsScreen({ scrollToItem() {} }), { wrapper: Screen }).result;

const comeBack = () => {
  act(() => focusChanges.notify('blur'));
  act(() => focusChanges.notify('focus'));
};

const returnToApp = () =>
  act(() => {
    phone.appState = 'background';
    phone.appState = 'active';
  });

beforeEach(clearFaultsAndRequests);
afterEach(async () => {
  phone.clockAheadMs = 0;
  await signOutUser();
});

test('trips are loaded again if the last load has failed or is old, and when the first booking is stored', async () => {
  await authenticateUser('kim@brevan.test', 'Brevan123');
  await injectFault({ path: LIST, kind: 'status', status: 400 });
  const screen = showScreen();
  await waitFor(() => expect(screen.current).toMatchObject({ error: {}, isLoading: false }));
  expect(screen.current).toMatchObject({ futureTrips: [], hasFailed: true });

  // Home loads the bookings and stores them.
  await act(() => fetchBookings());
  await waitFor(() => expect(screen.current.futureTrips).toHaveLength(6));
  await waitFor(() => expect(screen.current.hasFailed).toBe(false));
  const untilLoaded = () =>
    waitFor(() => expect(screen.current.futureTrips.some(({ loading }) => loading)).toBe(false));
  await untilLoaded();

  await act(clearFaultsAndRequests);
  await act(() => injectFault({ path: LIST, kind: 'status', status: 400 }));
  phone.clockAheadMs = 5 * 60_000;
  // The request fails at the first visit, and succeeds at the second. At the third, the trips are still up to date.
  for (const timesAsked of [1, 2, 2]) {
    comeBack();
    await untilLoaded();
    expect(await act(() => fetchRecordedRequests(LIST))).toHaveLength(timesAsked);
  }
});

test('bookings are loaded again when the traveller refreshes the list, and after a check-in', async () => {
  await fetchBookingRetrieve('ONTIME', 'Reed');
  const screen = showScreen();
  const untilLoaded = () =>
    waitFor(() => expect(screen.current.futureTrips[0]).toMatchObject({ loading: false }));
  await untilLoaded();
  expect(await act(() => fetchRecordedRequests(BOOKING))).toHaveLength(0);

  await act(() => screen.current.onRefresh());
  expect(await fetchRecordedRequests(BOOKING)).toHaveLength(1);

  await injectFault({ path: BOOKING, kind: 'status', status: 400 });
  await act(() => screen.current.onRefresh());
  expect(screen.current.error).toBeDefined();
  expect(screen.current.futureTrips).toMatchObject([{ loading: false, error: false }]);
  await act(() => screen.current.onRefresh());
  await clearFaultsAndRequests();

  comeBack();
  act(() => void reduxStore.dispatch(tripsChanged()));
  comeBack();
  returnToApp();
  await waitFor(() => expect(screen.current.isRefreshing).toBe(false));
  expect(await fetchRecordedRequests(BOOKING)).toHaveLength(1);
});

test('after a member has signed out, their trips are no longer shown', async () => {
  await authenticateUser('kim@brevan.test', 'Brevan123');
  const screen = showScreen();
  await waitFor(() => expect(screen.current.futureTrips).toHaveLength(6));
  await act(() => signOutUser());
  await waitFor(() => expect(screen.current.futureTrips).toHaveLength(0));
  expect(screen.current).toMatchObject({ isAnonymousUser: true, isLoading: false });
});
