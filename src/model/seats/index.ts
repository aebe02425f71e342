export { findLostChoice, refreshSeatSelection } from './refreshSeatSelection';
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
export { restoreEarlierSeats, hasLostSeat, keepSeatsChangedElsewhere } from './lostSeats';
export { getSeatFeeOverrides, dropUnpaidSeats, planSeatSale, omitSeats } from './seatSale';
export { getCurrentPassenger, getCurrentPassengers, type SeatSelection } from './seatSelection';
export { clearSeat, type SeatSelectionResult, selectSeat, updateSelectedSeats } from './selectSeat';
export { findSeatMap, isE195Aircraft } from './seatUnits';
