import { ColorPalette } from '@/theme';

import { goods } from './goods';
import { onboard } from './onboard';
import { signs } from './signs';
import { things } from './things';
import { travel } from './travel';

/**
 * Every icon by name. They are drawn with one line on a grid of 24 by 24; shapes that are filled take `currentColor`.
 */
export const icons = { ...signs, ...things, ...travel, ...onboard, ...goods };

export type IconName = keyof typeof icons;

export const iconNames = Object.keys(icons) as IconName[];

interface Look {
  size: number;
  color: string;
}

/** How an icon looks when its user asks for nothing, where that is not 24 points in the brand's colour. */
export const defaultLooks: Partial<Record<IconName, Partial<Look>>> = {
  chevron_small_down: { size: 12 },
  chevron_small_up: { size: 12 },
  chevron_small_right: { size: 12 },
  alert_open: { color: ColorPalette.green700 },
  alert_closed: { color: ColorPalette.orange600 },
  seat_unavailable: { color: ColorPalette.darkBlue400 },
};
