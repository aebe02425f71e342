/**
 * A route that is flown every day. Each departure time applies to both directions, in the local time of the station of departure.
 * The first flight out is `number`, the first flight back `number` + 1, the second flight out `number` + 2, and so on.
 */
export interface Route {
  carrierCode: string;
  number: number;
  stations: [string, string];
  minutes: number;
  aircraft: string;
  departures: string[];
}

type Row = [number: number, from: string, to: string, minutes: number, departures: string];

// Stories look for a flight that leaves some hours from now. If a route has two flights a day or more, there is always one within
// 24 hours, so that check-in is open.
const SIX_TIMES_A_DAY = '06:30 09:15 12:15 15:30 18:45 21:45';
const TWICE_A_DAY = '10:00 17:20';
const ONCE_AT_NIGHT = '22:10';

const JETS: Row[] = [
  [100, 'YYZ', 'YUL', 80, SIX_TIMES_A_DAY],
  [120, 'YYZ', 'YOW', 65, SIX_TIMES_A_DAY],
  [140, 'YYZ', 'YHZ', 125, SIX_TIMES_A_DAY],
  [160, 'YYZ', 'YVR', 300, SIX_TIMES_A_DAY],
  [180, 'YYZ', 'MCO', 175, SIX_TIMES_A_DAY],
  [200, 'YYZ', 'YYC', 255, SIX_TIMES_A_DAY],
  [220, 'YYZ', 'YEG', 250, TWICE_A_DAY],
  [226, 'YYZ', 'YWG', 155, TWICE_A_DAY],
  [232, 'YYZ', 'YYT', 185, TWICE_A_DAY],
  [238, 'YYZ', 'YQM', 120, TWICE_A_DAY],
  [244, 'YYZ', 'YYG', 125, TWICE_A_DAY],
  [250, 'YYZ', 'YSJ', 120, TWICE_A_DAY],
  [256, 'YYZ', 'YFC', 115, TWICE_A_DAY],
  [262, 'YYZ', 'YYJ', 310, TWICE_A_DAY],
  [268, 'YYZ', 'LAX', 325, TWICE_A_DAY],
  [274, 'YYZ', 'SFO', 335, TWICE_A_DAY],
  [280, 'YYZ', 'LAS', 295, TWICE_A_DAY],
  [286, 'YYZ', 'FLL', 190, TWICE_A_DAY],
  [292, 'YYZ', 'MIA', 195, TWICE_A_DAY],
  [298, 'YYZ', 'TPA', 180, TWICE_A_DAY],
  [304, 'YYZ', 'RSW', 185, TWICE_A_DAY],
  [310, 'YUL', 'YVR', 330, TWICE_A_DAY],
  [316, 'YOW', 'YHZ', 105, ONCE_AT_NIGHT],
];

const TURBOPROPS: Row[] = [
  [500, 'YTZ', 'YOW', 60, SIX_TIMES_A_DAY],
  [520, 'YTZ', 'YUL', 75, SIX_TIMES_A_DAY],
  [540, 'YTZ', 'YQB', 100, TWICE_A_DAY],
  [546, 'YTZ', 'YSB', 65, TWICE_A_DAY],
  [552, 'YTZ', 'YTS', 90, TWICE_A_DAY],
  [558, 'YTZ', 'YAM', 85, TWICE_A_DAY],
  [564, 'YTZ', 'YQT', 115, TWICE_A_DAY],
  [570, 'YTZ', 'YQG', 70, TWICE_A_DAY],
  [576, 'YTZ', 'YTM', 75, TWICE_A_DAY],
  [582, 'YTZ', 'YQA', 40, TWICE_A_DAY],
  [588, 'YTZ', 'BOS', 95, TWICE_A_DAY],
  [594, 'YTZ', 'EWR', 90, TWICE_A_DAY],
  [600, 'YTZ', 'IAD', 95, TWICE_A_DAY],
  [606, 'YTZ', 'MDW', 100, TWICE_A_DAY],
  [612, 'YTZ', 'ORD', 105, TWICE_A_DAY],
  [618, 'YTZ', 'BNA', 130, TWICE_A_DAY],
  [624, 'YTZ', 'MYR', 135, TWICE_A_DAY],
  [630, 'YUL', 'YHZ', 95, TWICE_A_DAY],
  [636, 'YHZ', 'YJT', 80, TWICE_A_DAY],
];

const PARTNERS: Route[] = [
  {
    carrierCode: 'BA',
    number: 92,
    stations: ['YYZ', 'LHR'],
    minutes: 420,
    aircraft: '789',
    departures: ['13:00', '22:50'],
  },
];

const withAircraft =
  (aircraft: string) =>
  ([number, from, to, minutes, departures]: Row): Route => ({
    carrierCode: 'QB',
    number,
    stations: [from, to],
    minutes,
    aircraft,
    departures: departures.split(' '),
  });

export const ROUTES: readonly Route[] = [
  ...JETS.map(withAircraft('295')),
  ...TURBOPROPS.map(withAircraft('DH4')),
  ...PARTNERS,
];

/**
 * Flights with stops, each as a list of its legs, which share one number. They fly in one direction only. They have a flight
 * status, but cannot be booked.
 */
export const ROUTES_WITH_STOPS: readonly Route[][] = [
  [
    withAircraft('295')([330, 'YYZ', 'YUL', 80, '11:10']),
    withAircraft('295')([330, 'YUL', 'YYT', 150, '13:15']),
  ],
];

/** The flights that leave early every day, and by how many minutes. */
export const MINUTES_EARLY: Partial<Record<string, number>> = { QB582: 10 };
