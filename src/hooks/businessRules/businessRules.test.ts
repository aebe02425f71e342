/** @sandbox */
import { act, renderHook } from '@testing-library/react';

import { RoleCode } from '@/model/enumerations';
import { sleep } from '@/model/utilities';

import {
  calmDown,
  getRequests,
  holdAnswer,
  misbehave,
  untilAsked,
} from '../../../tests/support/airline';
import { endTokenAtAirline } from '../../../tests/support/session';
import { useBusinessRules } from './businessRules';
import { doesRoleCodeMatchAsync, setRoleAsync } from './roles';
import { fetchBookingCheckinSettings } from './settings';

beforeEach(calmDown);

test('the rules that a component shows are those of the last booking asked for', async () => {
  const { result } = renderHook(useBusinessRules);
  const letGo = await holdAnswer('BusinessRules');
  await act(async () => {
    const late = result.current.fetchBusinessRulesByRecordLocator('CANCEL');
    await untilAsked('BusinessRules');
    await result.current.fetchBusinessRulesByRecordLocator('ONTIME');
    await letGo();
    await late;
  });
  const shown = result.current.businessRules?.result.upComingFlights;
  expect(shown).toEqual(await result.current.getBrevanBusinessRulesJourneys('ONTIME'));
});

test('check-in settings are asked for until they are known, then never again', async () => {
  await misbehave({ path: 'settings/booking/checkin', kind: 'malformed' });
  await expect(fetchBookingCheckinSettings()).rejects.toThrow();
  const settings = await fetchBookingCheckinSettings();
  expect(await fetchBookingCheckinSettings()).toBe(settings);
  expect(await getRequests('settings/booking/checkin')).toHaveLength(2);
});

test('a session acts in the role that it was given', async () => {
  expect(await doesRoleCodeMatchAsync(RoleCode.Checkin)).toBe(false);
  await setRoleAsync(RoleCode.Checkin);
  expect(await doesRoleCodeMatchAsync(RoleCode.Checkin, '')).toBe(true);

  await calmDown();
  await setRoleAsync(RoleCode.Checkin);
  expect(await doesRoleCodeMatchAsync(RoleCode.Irop, 'APIM')).toBe(true);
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
    expect(await doesRoleCodeMatchAsync(RoleCode.Checkin)).toBe(true);
  },
);
