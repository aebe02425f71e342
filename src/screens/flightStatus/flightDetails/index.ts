export { FlightDetailsScreen } from './FlightDetailsScreen';
