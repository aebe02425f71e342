import { LiftStatus } from '@/model/enumerations';

import { isCheckedInOnAllFlights } from './journeyCheckIn';

test.each([
  { lifted: [LiftStatus.Boarded, LiftStatus.CheckedIn], expected: true },
  { lifted: [LiftStatus.CheckedIn, LiftStatus.Default], expected: false },
  { lifted: [], expected: false },
])('after a check-in without answer, flights at $lifted count as done: $expected', row => {
  const identifier = { carrierCode: 'QB', identifier: '123' };
  const statuses = { 'P-1': row.lifted.map(status => ({ status, identifier })) };
  expect(isCheckedInOnAllFlights('P-1', statuses)).toBe(row.expected);
});
