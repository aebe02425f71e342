export { beginCheckIn } from './beginCheckIn';
export * from './checkInErrors';
export type {
  CheckInPassenger,
  CheckInPassengers,
  CheckInSelectionPassenger,
} from './checkInPassengers';
export * from './checkInPreparation';
export { getFlightNumber, isPassengerCheckedIn } from './journeyCheckIn';
export * from './useCheckIn';
