export { FlightDetails } from './FlightDetails';
export type { FlightSummary } from './flightDetailItems';
