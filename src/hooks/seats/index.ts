export { loadSeatMaps } from './loadSeatMaps';
export { openSeatSelection } from './openSeatSelection';
export {
  assignSeatsByNavitaire,
  assignSeatsByUsher,
  deleteAndSellSeats,
  getBookingPassengerSeats,
  getSeatAssignmentTimeLimitAsync,
} from './seatSelection';
export {
  doOnlySeatsDiffer,
  giveSeatsBack,
  restoreSavedSeats,
  sellSeats,
  type SoldSeats,
} from './sellSeats';
