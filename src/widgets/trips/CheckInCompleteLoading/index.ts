export { CheckInCompleteLoading } from './CheckInCompleteLoading';
