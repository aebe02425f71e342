export { recallCheckInFacts } from './checkInFacts';
export {
  getCheckInBoardingPassValues,
  getHomeCheckInBoardingPassValues,
  isTripActive,
} from './checkInValues';
