export { loadSeatMaps } from './loadSeatMaps';
export { openSeatSelection } from './openSeatSelection';
export { doOnlySeatsDiffer, giveSeatsBack, sellSeats, type SoldSeats } from './sellSeats';
