export { findLostChoice, renewSeatSelection } from './renewSeatSelection';
export { getFlightChangeSeatsTotal, getTotalFees } from './seatFees';
export {
  findSeatNotice,
  isDayOfDeparture,
  isFlightFull,
  isSeatRestricted,
  type SeatNotice,
} from './seatNotices';
export { checkIfSeatChanged, getPassengerSeatsFromBooking } from './seatRecords';
export { convertSeatMapToSeatRows, isAnySeatOpen } from './seatRows';
export { chooseEarlierSeats, hasLostSeat, keepForeignSeats } from './lostSeats';
export { getSeatFeeOverrides, giveUpPaidSeats, planSeatSale, withoutSeats } from './seatSale';
export { getCurrentPassenger, getCurrentPassengers, type SeatSelection } from './seatSelection';
export { clearSeat, type SeatTap, selectSeat, updateSelectedSeats } from './seatTaps';
export { findSeatMap, isE195Aircraft } from './seatUnits';
