/** @sandbox */
import { Cache } from '@/cache';
import { authenticateUser, signOut } from '@/domain/account';
import { commitBooking, fetchBookingRetrieveAsBooking } from '@/domain/bookings';
import { phone } from '@/platform/phone.web';

import { addUnpaidBag } from '../../../../tests/support/addUnpaidBag';
import {
  clearFaultsAndRequests,
  injectFault,
  runDuringRequest,
  waitUntilIdle,
} from '../../../../tests/support/airline';
import { checkInElsewhere } from '../../../../tests/support/otherDevice';
import { createHomeCards } from './homeTripCards';

const LIST = 'v1/user/bookingsbypassenger';

beforeEach(async () => {
  await authenticateUser('kim@brevan.test', 'Brevan123');
  await clearFaultsAndRequests();
});
afterEach(async () => {
  phone.clockAheadMs = 0;
  await signOut();
});

test.each([
  ['the first trips', LIST, 0],
  ['an outdated profile', 'v1/user/person', 31],
])(
  'a member sees all trips even if the request for %s fails',
  async (_what, path, minutesLater) => {
    phone.clockAheadMs = minutesLater * 60_000;
    await injectFault({ path, kind: 'cut' });
    const { load, getCards } = createHomeCards();
    await load(false);
    expect(getCards()).toHaveLength(6);
  },
);

test('if only the first trips of a member can be loaded, they are shown, and the failure is reported', async () => {
  const { load, getCards } = createHomeCards();
  await runDuringRequest(LIST, () => injectFault({ path: LIST, kind: 'cut' }));
  const loading = load(false);
  await expect(loading).rejects.toThrow();
  expect(getCards()).toHaveLength(4);
});

test('the boarding pass is stored even if the card does not offer it because a balance is due', async () => {
  await fetchBookingRetrieveAsBooking('PASSES', 'Reed');
  await addUnpaidBag(1);
  await commitBooking('PASSES');
  const { load, getCards } = createHomeCards();
  await load(false);
  await waitUntilIdle();
  expect(getCards()[0]).toMatchObject({ isActionRequired: true, showBoardingPass: false });
  expect(await Cache.objects('CacheBoardingPasses')).toMatchObject([{ recordLocator: 'PASSES' }]);
});

test('after a check-in on the web, the boarding pass is stored, even if another trip cannot be refreshed', async () => {
  await fetchBookingRetrieveAsBooking('ONTIME', 'Reed');
  const { load, getCards } = createHomeCards();
  await load(false);
  await checkInElsewhere('ONTIME', 'P-1');
  await injectFault({ path: 'BusinessRules', kind: 'delay', delayMs: 1 });
  await injectFault({ path: 'BusinessRules', kind: 'status', status: 400 });
  await expect(load(false)).rejects.toThrow();
  expect(getCards()[0]).toMatchObject({ canViewBoardingPass: true });
  await waitUntilIdle();
  expect(await Cache.objects('CacheBoardingPasses')).toMatchObject([{ recordLocator: 'ONTIME' }]);
});
