/** @sandbox */

import { RoleCode } from '@/model/enumerations';
import { sleep } from '@/model/utilities';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { endTokenAtAirline, fetchActingRole } from '../../../tests/support/session';
import { setRoleAsync } from './roles';
import { fetchBookingCheckinSettings } from './settings';

beforeEach(clearFaultsAndRequests);

test('check-in settings are requested until they arrive, and then kept', async () => {
  await injectFault({ path: 'settings/booking/checkin', kind: 'malformed' });
  await expect(fetchBookingCheckinSettings()).rejects.toThrow();
  const settings = await fetchBookingCheckinSettings();
  expect(await fetchBookingCheckinSettings()).toBe(settings);
  expect(await fetchRecordedRequests('settings/booking/checkin')).toHaveLength(2);
});

test('a session acts in the role that was set, and the same role is not set twice', async () => {
  expect(await fetchActingRole()).toBe('MANO');
  await setRoleAsync(RoleCode.Checkin);
  expect(await fetchActingRole()).toBe('MCHI');

  await clearFaultsAndRequests();
  await setRoleAsync(RoleCode.Checkin);
  expect(await fetchRecordedRequests('impersonate')).toEqual([]);
});

test.each([
  ['cut', false],
  ['cutAfter', false],
  ['cutLate', false],
  ['cutLate', true],
] as const)(
  'after a lost change of role, the next one holds even if the first takes effect late: %s, after a timeout: %s',
  async (kind, hasTimedOut) => {
    const path = 'user/impersonate';
    await setRoleAsync(RoleCode.Checkin);
    if (hasTimedOut) {
      await endTokenAtAirline();
      await injectFault({ path, kind: 'delay', delayMs: 1 }); // for the request with the old token, which is refused
    }
    await injectFault({ path, ...(kind === 'cutLate' ? { kind, delayMs: 300 } : { kind }) });
    await expect(setRoleAsync(RoleCode.Pnrmod)).rejects.toThrow();
    await setRoleAsync(RoleCode.Checkin);
    await sleep(500);
    await setRoleAsync(RoleCode.Checkin);
    expect(await fetchActingRole()).toBe('MCHI');
  },
);
