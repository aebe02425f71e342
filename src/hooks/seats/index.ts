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
