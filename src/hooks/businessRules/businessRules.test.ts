/** @sandbox */
import { act, renderHook } from '@testing-library/react';

import { RoleCode } from '@/model/enumerations';

import {
  calmDown,
  getRequests,
  holdAnswer,
  misbehave,
  untilAsked,
} from '../../../tests/support/airline';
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
  expect(await doesRoleCodeMatchAsync(RoleCode.Irop, 'APIM')).toBe(true);
  expect(await getRequests('impersonate')).toEqual([]);
});
