import { Season } from '@/model/enumerations';

import { getCurrentSeason } from './getCurrentSeason';

afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2030, 10, 30), Season.Fall],
  [new Date(2030, 11, 1), Season.Winter],
  [new Date(2030, 1, 28), Season.Winter],
  [new Date(2030, 2, 1), Season.Spring],
  [new Date(2030, 5, 1), Season.Summer],
  [new Date(2030, 8, 1), Season.Fall],
])('on %s, the season is number %i', (today, season) => {
  jest.useFakeTimers({ now: today });
  expect(getCurrentSeason()).toBe(season);
});
