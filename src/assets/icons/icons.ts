import { ColorPalette } from '@/theme';

import { goods } from './goods';
import { onboard } from './onboard';
import { signs } from './signs';
import { things } from './things';
import { travel } from './travel';

/**
 * All icons by name, drawn on a grid of 24 by 24. `Icon` sets the colour and the usual width of the lines. Fill shapes with
 * `currentColor`.
 */
export const icons = { ...signs, ...things, ...travel, ...onboard, ...goods };

export type IconName = keyof typeof icons;

export const iconNames = Object.keys(icons) as IconName[];

interface Look {
  size: number;
  color: string;
}

/** The icons whose default size is not 24 points, or whose default colour is not the brand's colour. */
export const defaultLooks: Partial<Record<IconName, Partial<Look>>> = {
  chevron_small_down: { size: 12 },
  chevron_small_up: { size: 12 },
  chevron_small_right: { size: 12 },
  alert_open: { color: ColorPalette.green700 },
  alert_closed: { color: ColorPalette.orange600 },
  seat_unavailable: { color: ColorPalette.darkBlue400 },
};
