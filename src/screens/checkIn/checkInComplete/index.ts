export { CheckInCompleteScreen } from './CheckInCompleteScreen';
