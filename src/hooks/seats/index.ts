export { openSeatSelection } from './openSeatSelection';
export {
  assignSeatsByNavitaire,
  assignSeatsByUsher,
  deleteAndSellSeats,
  fetchSeatMapByJourney,
  getBookingPassengerSeats,
  getSeatAssignmentTimeLimitAsync,
  type SeatChoices,
} from './seatSelection';
export { doOnlySeatsDiffer, giveSeatsBack, sellSeats, type SoldSeats } from './sellSeats';
