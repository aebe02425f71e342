export { FlightTimes } from './FlightTimes';
export { getTimesLabel, getShownStop, type ShownTimes } from './shownTimes';
