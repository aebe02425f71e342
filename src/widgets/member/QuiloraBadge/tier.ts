import { BrevanProgramLevel } from '@/model/enumerations';
import { ColorPalette } from '@/theme';

const NAMES = {
  [BrevanProgramLevel.Basic]: 'lirra',
  [BrevanProgramLevel.Tovin]: 'tovin',
  [BrevanProgramLevel.Kaddo]: 'kaddo',
  [BrevanProgramLevel.Merrow]: 'merrow',
  [BrevanProgramLevel.ProdMerrow]: 'merrow',
  [BrevanProgramLevel.Zalen]: 'zalen',
} as const;

/** The name of a tier, as used in the names of its pictures and texts. */
export const getTierName = (programLevel: BrevanProgramLevel) => NAMES[programLevel];

const HEADER_COLORS = {
  lirra: ColorPalette.quiloraLirra800,
  tovin: ColorPalette.quiloraTovin800,
  kaddo: ColorPalette.quiloraKaddo800,
  merrow: ColorPalette.quiloraMerrow900,
  zalen: ColorPalette.black,
};

/** The colour of the header on a member's account and programme pages. */
export const getQuiloraHeaderColor = (programLevel = BrevanProgramLevel.Basic): string =>
  HEADER_COLORS[getTierName(programLevel)];
