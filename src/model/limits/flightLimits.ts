/** The number of days that the low-fare calendar shows at a time. */
export const NUMBER_OF_LOW_FARE_RESULTS = 7;

/** The airline's services write this for "no date". */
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

/** Boarding begins this many minutes before departure. */
export const BOARDING_TIME_OFFSET = 30;
