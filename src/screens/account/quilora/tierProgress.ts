import { BrevanProgramLevel } from '@/model/enumerations';

/** The qualifying spend that each tier requires per year, in dollars. From the lowest tier to the highest. */
const MINIMUMS: [BrevanProgramLevel, number][] = [
  [BrevanProgramLevel.Basic, 0],
  [BrevanProgramLevel.Tovin, 2000],
  [BrevanProgramLevel.Kaddo, 3000],
  [BrevanProgramLevel.Merrow, 6000],
  [BrevanProgramLevel.Zalen, 10_000],
];

interface TierProgress {
  /** Whether this year's spend is not enough yet to keep the member's tier. */
  isRequalifying: boolean;
  /** The tier to keep, or the next one to earn. Undefined if this year's spend is enough for the highest tier. */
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
