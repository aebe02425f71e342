export {
  type FlightStatusCardModel,
  FlightStatusCardView,
  FlightStatusThroughCardView,
} from './FlightStatusCardView';
export { FlightStatusLoadingCardView } from './FlightStatusLoadingCardView';
export { FlightStatusSingleCardView } from './FlightStatusSingleCardView';
