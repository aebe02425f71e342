/*
 * Pins down when a passenger counts as checked in for a whole journey: no flight may lack a
 * checked-in or boarded status, and an empty list of flights gives false.
 */
import { LiftStatus } from '@/model/enumerations';

import { isCheckedInOnAllFlights } from './journeyCheckIn';

test.each([
  { lifted: [LiftStatus.Boarded, LiftStatus.CheckedIn], expected: true },
  { lifted: [LiftStatus.CheckedIn, LiftStatus.Default], expected: false },
  { lifted: [], expected: false },
])(
  'a passenger whose flights have the statuses $lifted is checked in on all of them: $expected',
  row => {
    const identifier = { carrierCode: 'QB', identifier: '123' };
    const statuses = { 'P-1': row.lifted.map(status => ({ status, identifier })) };
    expect(isCheckedInOnAllFlights('P-1', statuses)).toBe(row.expected);
  },
);
