export type { FlightStatusCardModel } from './flightStatusCard';
export { FlightStatusCardView } from './FlightStatusCardView';
export { FlightStatusThroughCardView } from './FlightStatusThroughCardView';
