/** @sandbox */

import { RoleCode } from '@/model/enumerations';
import { sleep } from '@/model/utilities';

import { calmDown, getRequests, misbehave } from '../../../tests/support/airline';
import { endTokenAtAirline, readActingRole } from '../../../tests/support/session';
import { setRoleAsync } from './roles';
import { fetchBookingCheckinSettings } from './settings';

beforeEach(calmDown);

test('check-in settings are asked for until they are known, then never again', async () => {
  await misbehave({ path: 'settings/booking/checkin', kind: 'malformed' });
  await expect(fetchBookingCheckinSettings()).rejects.toThrow();
  const settings = await fetchBookingCheckinSettings();
  expect(await fetchBookingCheckinSettings()).toBe(settings);
  expect(await getRequests('settings/booking/checkin')).toHaveLength(2);
});

test('a session acts in the role that it was given', async () => {
  expect(await readActingRole()).toBe('MANO');
  await setRoleAsync(RoleCode.Checkin);
  expect(await readActingRole()).toBe('MCHI');

  await calmDown();
  await setRoleAsync(RoleCode.Checkin);
  expect(await getRequests('impersonate')).toEqual([]);
});

test.each([
  ['cut', false],
  ['cutAfter', false],
  ['cutLate', false],
  ['cutLate', true],
] as const)(
  'when a change of role is lost, the next one holds whenever the first takes effect: %s, after a time-out: %s',
  async (kind, hasTimedOut) => {
    const path = 'user/impersonate';
    await setRoleAsync(RoleCode.Checkin);
    if (hasTimedOut) {
      await endTokenAtAirline();
      await misbehave({ path, kind: 'delay', delayMs: 1 }); // the refusal that brings a new token
    }
    await misbehave({ path, ...(kind === 'cutLate' ? { kind, delayMs: 300 } : { kind }) });
    await expect(setRoleAsync(RoleCode.Pnrmod)).rejects.toThrow();
    await setRoleAsync(RoleCode.Checkin);
    await sleep(500);
    await setRoleAsync(RoleCode.Checkin);
    expect(await readActingRole()).toBe('MCHI');
  },
);
