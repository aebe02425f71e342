import { BrevanProgramLevel } from '@/model/enumerations';

/** What a year's qualifying spend must come to, in dollars. From the lowest tier up. */
const MINIMUMS: [BrevanProgramLevel, number][] = [
  [BrevanProgramLevel.Basic, 0],
  [BrevanProgramLevel.Tovin, 2000],
  [BrevanProgramLevel.Kaddo, 3000],
  [BrevanProgramLevel.Merrow, 6000],
  [BrevanProgramLevel.Zalen, 10_000],
];

interface TierProgress {
  /** This year's spend does not yet keep the tier that the member has. */
  isRequalifying: boolean;
  /** The tier to keep, or the next one to earn. None above the highest. */
  target?: BrevanProgramLevel;
  /** In dollars. */
  missingSpend: number;
}

export function getTierProgress(programLevel: BrevanProgramLevel, spend: number): TierProgress {
  const [, minimum = 0] = MINIMUMS.find(([tier]) => tier === programLevel) ?? [];
  if (spend < minimum) {
    return { isRequalifying: true, target: programLevel, missingSpend: minimum - spend };
  }
  const [target, goal = spend] = MINIMUMS.find(([, needed]) => needed > spend) ?? [];
  return { isRequalifying: false, target, missingSpend: goal - spend };
}
