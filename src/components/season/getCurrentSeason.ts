import { Season } from '@/model/enumerations';
import { clock } from '@/platform/clock';

const SEASONS = [Season.Winter, Season.Spring, Season.Summer, Season.Fall];

/** Based on the month of the device's calendar. Winter begins in December. */
export function getCurrentSeason(): Season {
  const monthsOfWinter = (clock.now().getMonth() + 1) % 12;
  return SEASONS[Math.floor(monthsOfWinter / 3)] ?? Season.Winter;
}

const PICTURE_NAMES = {
  [Season.Winter]: 'winter',
  [Season.Spring]: 'spring',
  [Season.Summer]: 'summer',
  [Season.Fall]: 'fall',
} as const;

/** The ending of picture names for the current season. */
export const getSeasonPictureSuffix = () => PICTURE_NAMES[getCurrentSeason()];
