import { BrevanProgramLevel } from '@/model';

const NAMES = {
  [BrevanProgramLevel.Basic]: 'lirra',
  [BrevanProgramLevel.Tovin]: 'tovin',
  [BrevanProgramLevel.Kaddo]: 'kaddo',
  [BrevanProgramLevel.Merrow]: 'merrow',
  [BrevanProgramLevel.ProdMerrow]: 'merrow',
  [BrevanProgramLevel.Zalen]: 'zalen',
} as const;

/** As the pictures and texts of a tier are called. */
export const getTierName = (programLevel: BrevanProgramLevel) => NAMES[programLevel];
