import { ColorPalette } from '@/theme';

export interface Tier {
  name: string;
  /** How many of the five feathers are highlighted. */
  feathers: number;
  color: string;
  shade: string;
  feather: string;
}

export const tiers = {
  lirra: {
    name: 'lirra',
    feathers: 1,
    color: ColorPalette.quiloraLirra800,
    shade: ColorPalette.lightBlue800,
    feather: ColorPalette.lightBlue100,
  },
  tovin: {
    name: 'tovin',
    feathers: 2,
    color: ColorPalette.quiloraTovin800,
    shade: ColorPalette.lightBlue900,
    feather: ColorPalette.lightBlue200,
  },
  kaddo: {
    name: 'kaddo',
    feathers: 3,
    color: ColorPalette.quiloraKaddo800,
    shade: ColorPalette.darkBlue900,
    feather: ColorPalette.lightBlue300,
  },
  merrow: {
    name: 'merrow',
    feathers: 4,
    color: ColorPalette.quiloraMerrow900,
    shade: ColorPalette.darkBlue900,
    feather: ColorPalette.purple200,
  },
  zalen: {
    name: 'zalen',
    feathers: 5,
    color: ColorPalette.grey900,
    shade: ColorPalette.black,
    feather: ColorPalette.yellow500,
  },
} satisfies Record<string, Tier>;
