export { FlightTimes } from './FlightTimes';
export { describeTimes, showStop, type ShownTimes } from './shownTimes';
