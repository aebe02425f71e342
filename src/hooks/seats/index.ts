export { giveSeatsBack } from './giveSeatsBack';
export { loadSeatMaps } from './loadSeatMaps';
export { openSeatSelection } from './openSeatSelection';
export { sellSeats } from './sellSeats';
export { doOnlySeatsDiffer } from './takeSeats';
