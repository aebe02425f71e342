export { FlightStatusSingleCardView } from './FlightStatusSingleCardView';
