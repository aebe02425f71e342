export { restoreOpenedSeats } from './restoreSeats';
export { loadSeatMaps } from './loadSeatMaps';
export { openSeatSelection } from './openSeatSelection';
export { sellSeats } from './sellSeats';
export { isSameExceptSeats } from './changeSeats';
