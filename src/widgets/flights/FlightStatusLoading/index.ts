export { FlightStatusLoading } from './FlightStatusLoading';
