/** @sandbox */
import { act, renderHook, waitFor } from '@testing-library/react';

import { prefetchBoardingPasses } from '@/domain/boardingPasses';
import { fetchBookingRetrieve, retrieveInStateBooking } from '@/domain/bookings';
import { buildBookingDetailsParams } from '@/model/bookings';
import { noop } from '@/model/utilities';
import { phone } from '@/platform/phone.web';

import { addUnpaidBag } from '../../../../tests/support/addUnpaidBag';
import { holdResponse, injectFault } from '../../../../tests/support/airline';
import { useLoadedBooking } from './useLoadedBooking';
import { useSelectedTrip } from './useSelectedTrip';

const findParams = async (recordLocator: string, direction: 'out' | 'back') => {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, 'Reed');
  const trip = userTrips[direction === 'out' ? 0 : 1];
  if (!trip) throw new Error(`${recordLocator} has no way ${direction}`);
  return buildBookingDetailsParams(trip.booking, trip.journeyKey);
};

test('each time the page is opened, the requested trip is selected', async () => {
  const wayOut = await findParams('DOLLAR', 'out');
  const wayBack = await findParams('RETURN', 'back');
  const page = renderHook(
    ({ params }) => {
      const { details, loading } = useLoadedBooking({
        params,
        isNetworkConnected: true,
        onFailure: noop,
        onChangesLost: noop,
      });
      return { loading, ...useSelectedTrip(details, params) };
    },
    { initialProps: { params: wayOut } },
  );
  const untilLoaded = () => waitFor(() => expect(page.result.current.loading).toBe(false));
  await untilLoaded();
  expect(page.result.current.selectedIndex).toBe(0);

  page.rerender({ params: wayBack });
  await untilLoaded();
  expect(page.result.current.selectedIndex).toBe(1);
});

test('on a slow network, the stored boarding pass is available before the booking is loaded', async () => {
  const { userTrips } = await fetchBookingRetrieve('PASSES', 'Reed');
  await prefetchBoardingPasses(userTrips);
  const params = await findParams('PASSES', 'out');
  const release = await holdResponse('v2/booking/retrieve');
  const page = renderHook(() =>
    useLoadedBooking({ params, isNetworkConnected: true, onFailure: noop, onChangesLost: noop }),
  );
  const facts = { isStored: true, trips: [{ checkInFacts: { boardingPassAvailable: true } }] };
  await waitFor(() =>
    expect(page.result.current).toMatchObject({ loading: false, details: facts }),
  );
  void release();
  await waitFor(() => expect(page.result.current.details?.businessRules).toBeDefined());
});

test("if the page was opened to show the session's booking, and another booking has replaced it, the loss is reported", async () => {
  const params = { ...(await findParams('RETURN', 'out')), isBookingAlreadyInState: true };
  const onChangesLost = jest.fn();
  const open = () => {
    const page = renderHook(() =>
      useLoadedBooking({ params, isNetworkConnected: true, onFailure: noop, onChangesLost }),
    );
    return waitFor(() => expect(page.result.current.loading).toBe(false));
  };
  await open();
  expect(onChangesLost).not.toHaveBeenCalled();

  await findParams('DOLLAR', 'out');
  await open();
  expect(onChangesLost).toHaveBeenCalledTimes(1);
});

test('an unpaid bag is shown even if one response is lost, and at the next visit if two are lost', async () => {
  const params = { ...(await findParams('ONEWAY', 'out')), isBookingAlreadyInState: true };
  await addUnpaidBag();
  const onFailure = jest.fn();
  const open = async (lostAnswers: number) => {
    await injectFault({ path: 'v1/booking', kind: 'cut', times: lostAnswers });
    const page = renderHook(() =>
      useLoadedBooking({ params, isNetworkConnected: true, onFailure, onChangesLost: noop }),
    );
    await waitFor(() => expect(page.result.current.loading).toBe(false));
    return page;
  };
  const page = await open(1);
  expect(page.result.current.details?.cartBar?.isVisible).toBe(true);
  expect(onFailure).not.toHaveBeenCalled();

  const { result } = await open(2);
  expect(onFailure).toHaveBeenCalled();
  expect(result.current.details?.isStored).toBe(true);
  await act(() => result.current.refreshIfOutdated());
  expect(result.current.details?.cartBar?.isVisible).toBe(true);
});

test('if a refresh fails when the traveller returns, the page stays as it is, and so does the unpaid bag', async () => {
  const params = { ...(await findParams('ONEWAY', 'out')), isBookingAlreadyInState: true };
  await addUnpaidBag();
  const onTrouble = jest.fn();
  const page = renderHook(() =>
    useLoadedBooking({
      params,
      isNetworkConnected: true,
      onFailure: onTrouble,
      onChangesLost: onTrouble,
    }),
  );
  await waitFor(() => expect(page.result.current.details?.businessRules).toBeDefined());
  const { details } = page.result.current;

  phone.clockAheadMs = 600_000;
  await injectFault({ path: 'v1/booking', kind: 'cut' });
  const refreshes: Promise<void>[] = [];
  act(() => void refreshes.push(page.result.current.refreshIfOutdated()));
  expect(page.result.current).toMatchObject({ details, loading: false });
  await act(() => Promise.all(refreshes));
  expect(page.result.current).toMatchObject({ details, loading: false });
  expect(onTrouble).not.toHaveBeenCalled();
  expect((await retrieveInStateBooking()).breakdown?.balanceDue).toBeGreaterThan(0);
});
