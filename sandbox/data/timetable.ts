/**
 * One line a route, flown every day. Each departure time serves both directions, on the wall clock
 * of the station it leaves: the first flight out is `number`, its way back `number` + 1, and so on.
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

// Stories look for the next flight some hours ahead: on these routes it always comes the same day.
const OFTEN = '06:30 09:15 12:15 15:30 18:45 21:45';
const DAILY = '10:00 17:20';
const LATE = '22:10';

const JETS: Row[] = [
  [100, 'YYZ', 'YUL', 80, OFTEN],
  [120, 'YYZ', 'YOW', 65, OFTEN],
  [140, 'YYZ', 'YHZ', 125, OFTEN],
  [160, 'YYZ', 'YVR', 300, OFTEN],
  [180, 'YYZ', 'MCO', 175, OFTEN],
  [200, 'YYZ', 'YYC', 255, OFTEN],
  [220, 'YYZ', 'YEG', 250, DAILY],
  [226, 'YYZ', 'YWG', 155, DAILY],
  [232, 'YYZ', 'YYT', 185, DAILY],
  [238, 'YYZ', 'YQM', 120, DAILY],
  [244, 'YYZ', 'YYG', 125, DAILY],
  [250, 'YYZ', 'YSJ', 120, DAILY],
  [256, 'YYZ', 'YFC', 115, DAILY],
  [262, 'YYZ', 'YYJ', 310, DAILY],
  [268, 'YYZ', 'LAX', 325, DAILY],
  [274, 'YYZ', 'SFO', 335, DAILY],
  [280, 'YYZ', 'LAS', 295, DAILY],
  [286, 'YYZ', 'FLL', 190, DAILY],
  [292, 'YYZ', 'MIA', 195, DAILY],
  [298, 'YYZ', 'TPA', 180, DAILY],
  [304, 'YYZ', 'RSW', 185, DAILY],
  [310, 'YUL', 'YVR', 330, DAILY],
  [316, 'YOW', 'YHZ', 105, LATE],
];

const TURBOPROPS: Row[] = [
  [500, 'YTZ', 'YOW', 60, OFTEN],
  [520, 'YTZ', 'YUL', 75, OFTEN],
  [540, 'YTZ', 'YQB', 100, DAILY],
  [546, 'YTZ', 'YSB', 65, DAILY],
  [552, 'YTZ', 'YTS', 90, DAILY],
  [558, 'YTZ', 'YAM', 85, DAILY],
  [564, 'YTZ', 'YQT', 115, DAILY],
  [570, 'YTZ', 'YQG', 70, DAILY],
  [576, 'YTZ', 'YTM', 75, DAILY],
  [582, 'YTZ', 'YQA', 40, DAILY],
  [588, 'YTZ', 'BOS', 95, DAILY],
  [594, 'YTZ', 'EWR', 90, DAILY],
  [600, 'YTZ', 'IAD', 95, DAILY],
  [606, 'YTZ', 'MDW', 100, DAILY],
  [612, 'YTZ', 'ORD', 105, DAILY],
  [618, 'YTZ', 'BNA', 130, DAILY],
  [624, 'YTZ', 'MYR', 135, DAILY],
  [630, 'YUL', 'YHZ', 95, DAILY],
  [636, 'YHZ', 'YJT', 80, DAILY],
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

const own =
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
  ...JETS.map(own('295')),
  ...TURBOPROPS.map(own('DH4')),
  ...PARTNERS,
];

/**
 * Flights with stops, leg by leg, each under one number and in one direction. They can be looked up, but nobody sells
 * them.
 */
export const ROUTES_WITH_STOPS: readonly Route[][] = [
  [own('295')([330, 'YYZ', 'YUL', 80, '11:10']), own('295')([330, 'YUL', 'YYT', 150, '13:15'])],
];

/** How many minutes before its time a flight leaves every day. */
export const EARLY_FLIGHTS: Partial<Record<string, number>> = { QB582: 10 };
