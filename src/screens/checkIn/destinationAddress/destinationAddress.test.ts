/** @sandbox */
import { act, renderHook, waitFor } from '@testing-library/react';

import { fetchBookingRetrieve } from '@/domain/bookings';
import { openCheckIn } from '@/domain/checkIn';
import {
  checkInPassengersSelected,
  checkInSaved,
  getCheckIn,
  NavigationIdentifier,
  reduxStore,
} from '@/state';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../../tests/support/airline';
import { Screen } from '../../../../tests/support/screen';
import { useCheckInDestinationAddress } from './useCheckInDestinationAddress';

/**
 * Opens a check-in with three passengers, so the indexes 0 to 2 stand for P-1 to P-3. The recorded
 * requests are cleared last, so the tests see only what the address step sends.
 */
async function beginCheckIn() {
  const { userTrips } = await fetchBookingRetrieve('SUNSET', 'Reed');
  await openCheckIn(userTrips[0]!, NavigationIdentifier.HomeScreen);
  reduxStore.dispatch(checkInPassengersSelected(['P-1', 'P-2', 'P-3']));
  await clearFaultsAndRequests();
}

/**
 * Mounts the step anew, as if the traveller had just opened it, so the form is filled from the
 * current store. The result is null until the wrapper renders the hook, hence the wait.
 */
async function showStep(paxIndex: number) {
  const { result } = renderHook(() => useCheckInDestinationAddress(paxIndex), { wrapper: Screen });
  await waitFor(() => expect(result.current).not.toBeNull());
  return result;
}

type Step = Awaited<ReturnType<typeof showStep>>;

/**
 * Fills in every field, so a test has to name only the street and, if it matters, the second line.
 */
const enter = (step: Step, street: string, lineTwo = '') =>
  act(() =>
    step.current.address.type({
      lineOne: street,
      lineTwo,
      city: 'Orlando',
      provinceState: 'FL',
      postalCode: '32801',
      phone: '4075550100',
    }),
  );

/**
 * Waits until no modal is open, which means that saving has ended, whether it succeeded or failed.
 */
async function pressContinue(step: Step) {
  act(() => step.current.onContinue());
  await waitFor(() => expect(step.current.frame.currentModal).toBeNull());
}

/** Completes the step. Without `street`, the address stays as it is. */
async function goThrough(paxIndex: number, street?: string, reuse = false) {
  const step = await showStep(paxIndex);
  if (street) enter(step, street);
  // Set on every pass, so leaving out `reuse` also clears a box that was ticked before.
  act(() => step.current.setReuse(reuse));
  await pressContinue(step);
}

/**
 * Opens the step without continuing, so reading the street changes nothing.
 */
const getShownStreet = async (paxIndex: number) =>
  (await showStep(paxIndex)).current.address.form.lineOne;

/**
 * Reduces each address request to its method, passenger key and body. The key is cut out of the
 * path, so a path containing P-1 gives 'P-1'.
 */
const listChanges = async () =>
  (await fetchRecordedRequests())
    .filter(({ path }) => path.includes('/addresses'))
    .map(({ method, path, body }) => [method, /P-\d/.exec(path)?.[0], body]);

test('an address is added only once, even if the response is lost, and later changes update it', async () => {
  await beginCheckIn();
  const step = await showStep(0);
  enter(step, '1 Palm Ave');
  // The airline handles the request but its answer is cut off, so the app sees an error although
  // the address exists.
  await injectFault({ path: 'addresses', method: 'POST', kind: 'cutAfter' });
  await pressContinue(step);
  expect(step.current.frame.error).toBeDefined();
  // Neither this retry nor the unchanged pass after it may send anything, which is why only two
  // requests are expected below.
  await pressContinue(step);
  await goThrough(0);
  await goThrough(0, '2 Palm Ave');

  const address = {
    city: 'Orlando',
    provinceState: 'FL',
    postalCode: '32801',
    countryCode: 'US',
    phone: '4075550100',
  };
  expect(await listChanges()).toEqual([
    ['POST', 'P-1', { ...address, lineOne: '1 Palm Ave', stationCode: 'MCO', status: 1 }],
    ['PATCH', 'P-1', { ...address, lineOne: '2 Palm Ave' }],
  ]);
});

test('an empty second line is sent only to delete the booked one', async () => {
  await beginCheckIn();
  // The first pass adds an address without the line, the second adds the line, and the third has
  // to send an empty one to remove it.
  for (const lineTwo of ['', 'Floor 2', '']) {
    const step = await showStep(0);
    enter(step, '1 Palm Ave', lineTwo);
    await pressContinue(step);
  }
  expect((await listChanges()).map(([, , body]) => body)).toEqual([
    expect.not.objectContaining({ lineTwo: '' }),
    expect.objectContaining({ lineTwo: 'Floor 2' }),
    expect.objectContaining({ lineTwo: '' }),
  ]);
});

test('only an address for all is filled in for other passengers, and it does not replace their own', async () => {
  await beginCheckIn();
  await goThrough(0, '1 Palm Ave');
  expect(await getShownStreet(1)).toBe('');
  await goThrough(0, undefined, true);
  expect(await getShownStreet(1)).toBe('1 Palm Ave');
  // Passenger 1 leaves the box clear, but only passenger 0 can change the shared address, so
  // passenger 2 still gets '1 Palm Ave'.
  await goThrough(1, '2 Palm Ave');
  expect(await getShownStreet(2)).toBe('1 Palm Ave');
  // This is the state after a refused check-in, which has saved the addresses.
  reduxStore.dispatch(checkInSaved(getCheckIn(reduxStore.getState()).booking!));
  expect(await getShownStreet(1)).toBe('2 Palm Ave');
  expect(await getShownStreet(0)).toBe('1 Palm Ave');
});

test('all missing and invalid fields are shown at once, and nothing is sent', async () => {
  await beginCheckIn();
  const step = await showStep(0);
  // Only the postal code is filled in, and wrongly, so it is reported as invalid while the empty
  // fields are reported as required.
  act(() => step.current.address.type({ postalCode: '12345-678' }));
  await pressContinue(step);
  const required = 'checkInDestinationAddress.allFields.error.required';
  expect(step.current.address.errors).toEqual({
    lineOne: required,
    city: required,
    provinceState: required,
    postalCode: 'checkInDestinationAddress.zipCode.error.invalid',
    phone: required,
  });
  expect(await fetchRecordedRequests()).toEqual([]);
});
