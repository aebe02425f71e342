export { FlightStatusLoadingCardView } from './FlightStatusLoadingCardView';
