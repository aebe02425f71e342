export { isSameExceptSeats } from './changeSeats';
export { loadSeatMaps } from './loadSeatMaps';
export { openSeatSelection } from './openSeatSelection';
export { restoreOpenedSeats } from './restoreSeats';
export { sellSeats } from './sellSeats';
