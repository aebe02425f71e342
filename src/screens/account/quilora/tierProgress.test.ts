/*
 * Checks which tier a member is told to keep or earn, and how many dollars are missing, from below
 * the own minimum to beyond the highest one.
 */
import { BrevanProgramLevel } from '@/model/enumerations';

import { getTierProgress } from './tierProgress';

const { Basic, Tovin, Kaddo, Merrow, Zalen } = BrevanProgramLevel;

// The three results are joined into one string, so a missing target reads "undefined". For Tovin
// and 6000.5, the minimums 3000 and 6000 are passed, which leaves 10,000 - 6000.5 = 3999.5 for
// ZLN.
test.each([
  ['a new member', Basic, 0, 'earn TVN 2000'],
  ['a member who does not keep their tier yet', Tovin, 1500, 'keep TVN 500'],
  ['a member who keeps their tier', Tovin, 2500, 'earn KDO 500'],
  ['a member who has reached the next tier', Tovin, 3000, 'earn MRW 3000'],
  ['a member who has skipped a tier', Tovin, 6000.5, 'earn ZLN 3999.5'],
  ['a member who does not keep the highest tier yet', Zalen, 9000, 'keep ZLN 1000'],
  ['a member who keeps the highest tier', Zalen, 10_000, 'earn undefined 0'],
  ['a member who has spent more than the highest tier requires', Kaddo, 12_000, 'earn undefined 0'],
  ['a member who is a dollar short of keeping their tier', Merrow, 5999, 'keep MRW 1'],
])('the goal and the missing amount are right for %s', (_case, programLevel, spend, expected) => {
  const { isRequalifying, target, missingSpend } = getTierProgress(programLevel, spend);
  expect(`${isRequalifying ? 'keep' : 'earn'} ${target} ${missingSpend}`).toBe(expected);
});
