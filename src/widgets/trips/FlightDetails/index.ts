export { FlightDetails } from './FlightDetails';
