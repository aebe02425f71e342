import { BrevanProgramLevel } from '@/model/enumerations';

import { getTierProgress } from './tierProgress';

const { Basic, Tovin, Kaddo, Merrow, Zalen } = BrevanProgramLevel;

test.each([
  ['a newcomer', Basic, 0, 'earn TVN 2000'],
  ['a tier that is not yet kept', Tovin, 1500, 'keep TVN 500'],
  ['the next tier', Tovin, 2500, 'earn KDO 500'],
  ['the one after it, when the next is reached', Tovin, 3000, 'earn MRW 3000'],
  ['a tier that was skipped', Tovin, 6000.5, 'earn ZLN 3999.5'],
  ['the highest tier, not yet kept', Zalen, 9000, 'keep ZLN 1000'],
  ['the highest tier', Zalen, 10_000, 'earn undefined 0'],
  ['more than the highest tier asks for', Kaddo, 12_000, 'earn undefined 0'],
  ['a middle tier', Merrow, 5999, 'keep MRW 1'],
])('%s', (_case, programLevel, spend, expected) => {
  const { isRequalifying, target, missingSpend } = getTierProgress(programLevel, spend);
  expect(`${isRequalifying ? 'keep' : 'earn'} ${target} ${missingSpend}`).toBe(expected);
});
