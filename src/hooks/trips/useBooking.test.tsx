/** @sandbox */
import { act, renderHook, waitFor } from '@testing-library/react';

import { FlightStatus } from '@/model/enumerations';
import type { UserTrip } from '@/model/records';
import { sleep } from '@/model/utilities';
import { phone } from '@/platform/phone.web';

import { calmDown, getRequests, misbehave } from '../../../tests/support/airline';
import { focusChanges, Screen } from '../../../tests/support/screen';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { deleteCachedBooking } from '../bookings/storedBookings';
import { useBooking } from './useBooking';

/**
 * Fetches a booking and hands back its first trip, or undefined if it has none. calmDown comes
 * after the fetch, so that the requests counted later are those of the hook under test.
 */
async function findTrip(recordLocator: string): Promise<UserTrip | undefined> {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, undefined, 'Reed');
  await calmDown();
  return userTrips[0];
}

/**
 * Draws the hook inside Screen, which it needs for its focus effect, and collects what it reports.
 * The errors array is made once per call, so it keeps its contents over later drawings.
 */
function showTrip(trip: UserTrip | undefined) {
  const errors: unknown[] = [];
  const screenHook = renderHook(
    // Like a careless screen, it has a new handler and a new record of the trip each time.
    (props: { trip?: UserTrip }) =>
      useBooking(error => errors.push(error), props.trip && { ...props.trip }),
    { wrapper: Screen, initialProps: { trip } },
  );
  return { ...screenHook, errors };
}

const RULES = 'businessRules/BusinessRules';

beforeEach(async () => {
  // The last test leaves the phone offline, and this shared state would otherwise carry over into
  // whatever runs next.
  phone.network = 'online';
  await calmDown();
});

test('a trip fills in once, follows the stored booking, and makes room for another one', async () => {
  const { result, rerender, errors } = showTrip(await findTrip('PASSES'));
  // The status is loaded after the rules, so once it is there the rules have arrived as well.
  await waitFor(() => expect(result.current?.status).toBe(FlightStatus.OnTime));
  expect(result.current).toMatchObject({
    boardingPassAvailable: true,
    allPassengersCheckedIn: true,
  });

  // Nothing is passed to the hook here: the change must reach it through the stored bookings it
  // follows.
  await act(() => deleteCachedBooking('PASSES'));
  expect(result.current.boardingPassAvailable).toBe(false);
  // Still one request, so the redrawing after the deletion did not load the rules again. The count
  // is read before findTrip, which calls calmDown.
  expect(await getRequests(RULES)).toHaveLength(1);

  // The hook is still mounted and follows the stored bookings, so a fetch that changes them can
  // redraw it. That is why the fetch runs inside act.
  const delayed = await act(() => findTrip('DELAYS'));
  rerender({ trip: delayed });
  // Read straight after the rerender, without waiting: the status of the first trip must be gone
  // before that of the second arrives.
  expect(result.current.status).toBeUndefined();
  await waitFor(() => expect(result.current.status).toBe(FlightStatus.Delayed));
  expect(result.current.isAvailableForCheckin).toBe(true);
  expect(errors).toEqual([]);
});

// The path in each row serves twice, to make that request fail and to count it. In the first row
// the status is not asked for until the rules have come; in the second the rules are already kept
// and the status alone is missing.
test.each([
  ['Rules', RULES],
  ['Statuses', 'graph/tripStatusByLegKeys'],
])(
  '%s that cannot be loaded are reported once, and loaded when the screen comes back',
  async (_what, path) => {
    const trip = await findTrip('ONTIME');
    // Set up after findTrip, so that the failure meets the hook's request and not the fetching of
    // the booking.
    await misbehave({ path, kind: 'status', status: 400 });
    const { result, rerender, errors } = showTrip(trip);
    await waitFor(() => expect(errors).toHaveLength(1));
    // The trip is the same, but the hook gets a new copy of it and a new handler, and neither may
    // start another load.
    rerender({ trip });
    await act(() => sleep(100)); // in which another request would arrive
    expect(await getRequests(path)).toHaveLength(1);

    // Blur ends the focus effect and focus runs it again. As the failed answer is still missing,
    // this loads it a second time.
    act(() => focusChanges.tell('blur'));
    act(() => focusChanges.tell('focus'));
    await waitFor(() => expect(result.current.isAvailableForCheckin).toBe(true));
    expect(errors).toHaveLength(1);
  },
);

test('without a connection nothing is asked', async () => {
  const trip = await findTrip('PASSES');
  // Switched off after the booking has been fetched, and before the hook is drawn for the first
  // time.
  phone.network = 'offline';
  const { result } = showTrip(trip);
  // This fact is known without rules, settings or status, so it must appear offline too.
  await waitFor(() => expect(result.current.allPassengersCheckedIn).toBe(true));
  expect(result.current).toMatchObject({ status: undefined, isAvailableForCheckin: false });
  expect(await getRequests()).toEqual([]);
});
