/*
 * Merges the scenes of the regions into one table, from which cityPictures picks by airport code
 * when a city is rendered.
 */
import type { AirportCode } from '@/model/enumerations';

import { americanNorth } from './regions/americanNorth';
import { americanSouth } from './regions/americanSouth';
import { americanWest } from './regions/americanWest';
import { atlantic } from './regions/atlantic';
import { canadianWest } from './regions/canadianWest';
import { ontario } from './regions/ontario';
import { quebec } from './regions/quebec';
import { toronto } from './regions/toronto';
import type { Scene } from './scene';
import { Hills, Meadow } from './things/lands';
import { Trees } from './things/plants';
import { SmallTown } from './things/skylines';
import { Airliner } from './things/vessels';

/**
 * The type demands a scene for each airport code, so a code that no region covers fails to
 * compile. If two regions had the same code, the later spread would win.
 */
export const cities: Record<`${AirportCode}`, Scene> = {
  ...toronto,
  ...ontario,
  ...quebec,
  ...atlantic,
  ...canadianWest,
  ...americanNorth,
  ...americanSouth,
  ...americanWest,
};

/** For airports without a picture of their own. */
export const defaultCity: Scene = {
  sky: 'day',
  things: [[Hills], [SmallTown, 30], [Meadow], [Trees, -130, 10], [Airliner, -30, -52, 1.1]],
};
