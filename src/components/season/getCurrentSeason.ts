import { Season } from '@/model/enumerations';
import { clock } from '@/platform/clock';

const SEASONS = [Season.Winter, Season.Spring, Season.Summer, Season.Fall];

/** By the month of the device's calendar: winter begins with December. */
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

/** How the names of the pictures for this time of the year end. */
export const getSeasonPictureSuffix = () => PICTURE_NAMES[getCurrentSeason()];
