export { FlightStatusResultsScreen } from './FlightStatusResultsScreen';
