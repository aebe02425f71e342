/** The days that the low-fare calendar shows, the chosen one in their middle. */
export const NUMBER_OF_LOW_FARE_RESULTS = 7;

/** How the reservation system writes that there is no date. */
export const MIN_DATE_VALUE = '0001-01-01T00:00:00';

/** Airports that are listed even when the airline's website leaves them out. */
export const STATIONS_FORCE_DISPLAY: readonly string[] = [
  'NAN',
  'AKL',
  'DOH',
  'MEX',
  'KHI',
  'AMD',
  'SIN',
  'LHR',
];

/** In minutes: boarding begins so long before departure. */
export const BOARDING_TIME_OFFSET = 30;
