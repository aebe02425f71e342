export { ChangeFlightCompleteLoading } from './ChangeFlightCompleteLoading';
