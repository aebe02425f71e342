export { getStoredCheckInFacts } from './checkInFacts';
export {
  getCheckInBoardingPassValues,
  getHomeCheckInBoardingPassValues,
  type HomeTrip,
  isTripActive,
} from './checkInValues';
